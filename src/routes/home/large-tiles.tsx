import { push } from '#/common/navigation/navigator'
import type { IconComponent } from '#/widgets/icons/icon-component'
import AlarmClock from '~icons/fluent-emoji-flat/alarm-clock'
import Baby from '~icons/fluent-emoji-flat/baby-light'
import Calendar from '~icons/fluent-emoji-flat/calendar'
import CheckMark from '~icons/fluent-emoji-flat/check-mark-button'
import Clipboard from '~icons/fluent-emoji-flat/clipboard'
import Home from '~icons/fluent-emoji-flat/house-with-garden'
import Megaphone from '~icons/fluent-emoji-flat/megaphone'
import Scooter from '~icons/fluent-emoji-flat/motor-scooter'
import Heart from '~icons/fluent-emoji-flat/red-heart'
import Shield from '~icons/fluent-emoji-flat/shield'
import Sparkles from '~icons/fluent-emoji-flat/sparkles'
import Stethoscope from '~icons/fluent-emoji-flat/stethoscope'
import Nanny from '~icons/fluent-emoji-flat/woman-feeding-baby-light'
import Woman from '~icons/fluent-emoji-flat/woman-light'
import { PictureTile } from './picture-tile'

const tints = ['#ff7a9c', '#3d8bff', '#ffa726', '#22b8a0']

/** The main ways of a nursing or of a cleaning company, each with a picture of two. */
export function LargeTiles({ isClean }: { isClean: boolean }) {
  return (
    <div className="grid grid-cols-2 gap-2.5">
      {(isClean ? cleanTiles : nurseTiles).map(
        ([title, subtitle, Main, Beside, onPressed], place) => (
          <PictureTile
            key={title}
            title={title}
            subtitle={subtitle}
            tint={tints[place] as string}
            className="aspect-9/5 min-h-25 w-full max-w-full"
            picture={
              <span className="flex items-end">
                <Beside className="-mr-3 size-8 @max-[130px]:hidden" />
                <Main className="size-14 @max-[130px]:size-11" />
              </span>
            }
            onPressed={onPressed}
          />
        ),
      )}
    </div>
  )
}

type Tile = [
  title: string,
  subtitle: string,
  main: IconComponent,
  beside: IconComponent,
  open: () => void,
]

const cleanTiles: Tile[] = [
  ['订单管理', '管理订单更高效', Clipboard, CheckMark, () => push('/orders', { index: 2 })],
  ['预约管理', '派单查单更方便', Calendar, AlarmClock, () => push('/orders', { index: 0 })],
  ['排班管理', '工单排单智能化', Scooter, Sparkles, () => push('/orders', { index: 1 })],
  ['客户管理', '管理客户更清晰', Woman, Home, () => push('/orders', { index: 3 })],
]

const nurseTiles: Tile[] = [
  ['阿姨管理', '高效管理方案', Nanny, Heart, () => push('/all', { index: 0 })],
  ['客户管理', '优质的客户服务', Woman, Baby, () => push('/all', { index: 1 })],
  ['宣传推广', '一站式推广方案', Megaphone, Sparkles, () => push('/all', { index: 2 })],
  ['附加服务', '提供多种附加服务', Shield, Stethoscope, () => push('/all', { index: 3 })],
]
