import { readable } from '#/base/colors'
import { palette } from '#/base/palette'
import { push, pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { pay4Customer } from '#/domains/finances/pay4'
import type { Customer } from '#/models/customers/customer'
import { PayType } from '#/models/money/subject'
import type { IconComponent } from '#/widgets/icons/icon-component'
import { pickMedia } from '#/widgets/media/picking/pick-media'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'
import Money from '~icons/ph/currency-cny-duotone'
import FileText from '~icons/ph/file-text-duotone'
import HandCoins from '~icons/ph/hand-coins-duotone'
import Image from '~icons/ph/image-duotone'
import { FollowBar, type FollowBarProps } from './follow-bar'

interface FollowActionsOptions {
  /** The tab's own, which the panel repeats. */
  bar: Omit<FollowBarProps, 'onMore'>
  customer: Customer
  onPhotosPicked: (files: File[]) => void
}

/** What is to be done once the panel has closed. */
type Action = () => unknown

/** What the plus of the bar offers. */
export async function showFollowActions(options: FollowActionsOptions) {
  const action = await pushPopup<Action>(close => <FollowActions {...options} close={close} />)
  action?.()
}

function FollowActions({
  bar,
  customer,
  onPhotosPicked,
  close,
}: FollowActionsOptions & { close: Close<Action> }) {
  async function pickPhotos() {
    const files = await pickMedia({ maxPicked: 9, typeLimits: ['image'] })
    if (files.length) close(() => onPhotosPicked(files))
  }

  const newContract = () => close(() => push('/contracts/new', { customer }))
  const book = (payType: PayType) => () => close(() => pay4Customer(payType, [customer]))

  return (
    <BottomPanel label="更多操作">
      <FollowBar
        {...bar}
        onStatusPicked={status => close(() => bar.onStatusPicked(status))}
        onWrite={() => close(bar.onWrite)}
        onMore={() => close()}
      />
      <div className="flex border-line border-t">
        <ActionTile
          label="添加合同"
          icon={FileText}
          color={palette.green}
          onPressed={newContract}
        />
        <ActionTile label="添加照片" icon={Image} color={palette.blue} onPressed={pickPhotos} />
        <ActionTile
          label="向客户收钱"
          icon={HandCoins}
          color={palette.purple}
          onPressed={book(PayType.receipt)}
        />
        <ActionTile
          label="添客户支出"
          icon={Money}
          color={palette.red}
          onPressed={book(PayType.payment)}
        />
      </div>
    </BottomPanel>
  )
}

interface ActionTileProps {
  label: string
  icon: IconComponent
  color: string
  onPressed: () => void
}

function ActionTile({ label, icon: Icon, color, onPressed }: ActionTileProps) {
  return (
    <button
      type="button"
      className="flex flex-1 flex-col items-center gap-1 py-3 active:opacity-60"
      style={{ color: readable(color) }}
      onClick={onPressed}
    >
      <Icon className="size-12.5 rounded-card border p-2.5" />
      {label}
    </button>
  )
}
