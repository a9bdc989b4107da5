import type { ReactNode } from 'react'
import { format } from '#/base/dates/dates'
import { moment } from '#/base/dates/relative-dates'
import { palette } from '#/base/palette'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { useClock } from '#/common/clock/use-clock'
import { UrgentMark } from '#/domains/people/urgent-mark'
import type { Auntie } from '#/models/aunties/auntie'
import { AuntieStatus } from '#/models/values/statuses'
import { StatusBadge } from '#/widgets/controls/status-badge'
import { CheckIcon } from '#/widgets/icons/check-icon'
import { NetworkPicture } from '#/widgets/media/network-picture'

interface AuntieListItemProps {
  auntie: Auntie
  /** Says when she was entered, not when she was last changed. */
  showCreateTime?: boolean
  /** Left out where nobody picks several. */
  isPicked?: boolean
  onPressed: () => void
}

/** An auntie in a list. It also takes the taps on the margins of its `ListRow`. */
export function AuntieListItem({ auntie, showCreateTime, ...row }: AuntieListItemProps) {
  const { createTime, updateTime, introduce } = auntie
  const time = showCreateTime
    ? createTime && `${format(createTime)} 录入`
    : updateTime && `${format(updateTime)} 更新`
  return (
    <Row auntie={auntie} time={time} {...row}>
      <div className="truncate text-hint">{introduce}</div>
    </Row>
  )
}

interface BannedAuntieListItemProps {
  auntie: Auntie
  /** Runs on a tap on her photo or her name. */
  onAuntiePressed: () => void
  /** Runs on a tap elsewhere. */
  onPressed: () => void
}

/** An auntie on the blacklist, with the reason for it. */
export function BannedAuntieListItem({ auntie, ...row }: BannedAuntieListItemProps) {
  const { updateTime, blackReason } = auntie
  const time = useClock(() => updateTime && `${moment(updateTime)} 更新`)
  return (
    <Row auntie={auntie} time={time} {...row}>
      <div className="line-clamp-2 text-danger">{blackReason}</div>
    </Row>
  )
}

interface RowProps {
  auntie: Auntie
  time?: string
  isPicked?: boolean
  onAuntiePressed?: () => void
  onPressed: () => void
  children: ReactNode
}

function Row({ auntie, time, isPicked, onAuntiePressed, onPressed, children }: RowProps) {
  const { name, age, cardProvinceName, experience = 0, jobs = [], staffName } = auntie
  const { status = AuntieStatus.awaiting } = auntie
  const info = [...(experience > 0 ? [`${Math.floor(experience)}年经验`] : []), ...jobs]
  const Name = onAuntiePressed ? 'button' : 'span'
  return (
    // Taps go through to the button that lies below it all.
    <article className="pointer-events-none relative flex items-start gap-2.5 [&_button]:pointer-events-auto">
      <button
        type="button"
        aria-label={onAuntiePressed ? `${name}的黑名单记录` : name}
        aria-pressed={isPicked}
        className="absolute -inset-2 active:bg-hint/10"
        onClick={onPressed}
      />
      {isPicked !== undefined && <CheckIcon isChecked={isPicked} />}
      <div className="relative flex shrink-0">
        {onAuntiePressed && (
          <button
            type="button"
            tabIndex={-1}
            aria-hidden
            className="absolute inset-0"
            onClick={onAuntiePressed}
          />
        )}
        <NetworkPicture
          address={auntie.avatarShow ?? auntie.avatar}
          className="h-20 w-15 rounded-[5px]"
        />
      </div>
      <div className="relative flex min-w-0 flex-1 flex-col self-stretch">
        <div className="flex items-center gap-2">
          <div className="min-w-0 flex-1 truncate">
            <UrgentMark urgent={auntie.urgent} />
            {/* Without a box of its own, so that a long name is cut and not left out. */}
            <Name className="contents text-base" onClick={onAuntiePressed}>
              <span className="font-medium">{name}</span>
              {age !== undefined && ` ${Math.floor(age)}岁`}
              {cardProvinceName && ` ${cardProvinceName}`}
            </Name>
          </div>
          <StatusBadge color={statusColors[status.code]}>{status.name}</StatusBadge>
        </div>
        {!isWhiteSpaceOrNull(staffName) && (
          <div className="truncate text-hint text-xs">{staffName} 录入</div>
        )}
        {/* Beside each other, the time would leave no room for her jobs. */}
        <div className="truncate">{info.join(' | ')}</div>
        <div className="text-hint text-xs">{time}</div>
        {children}
      </div>
    </article>
  )
}

const statusColors = {
  0: palette.green,
  1: palette.orange,
  2: palette.blue,
  3: palette.purple,
  4: palette.grey,
  [-1]: palette.grey,
  5: palette.red,
}
