import { callPhone } from '#/common/sharing/call-phone'
import { showWeChatBindingDialog } from '#/domains/company/wechat-binding-dialog'
import { spanOf, type WorkerSchedule } from '#/models/orders/work-schedule'
import { BorderButton, ButtonRow, CustomButton } from '#/routes/orders/components/order-buttons'
import CaretRight from '~icons/ph/caret-right'
import CheckCircle from '~icons/ph/check-circle-fill'
import Circle from '~icons/ph/circle'

interface ServicePersonalItemProps extends WorkerSchedule {
  isPicked: boolean
  isLeader: boolean
  onPick: (isPicked: boolean) => void
  onLead: (isLeader: boolean) => void
}

/** Somebody who can be sent to a visit, with what they already have to do that day. */
export function ServicePersonalItem(props: ServicePersonalItemProps) {
  const { staff, items, isPicked, isLeader, onPick, onLead } = props
  const Mark = isPicked ? CheckCircle : Circle
  return (
    <fieldset aria-label={staff.name} className="relative min-w-0 p-3">
      <div className="flex items-center gap-2">
        <Mark className={`size-6 shrink-0 ${isPicked ? 'text-accent' : 'text-hint'}`} />
        <div className="min-w-0 flex-1">
          <button
            type="button"
            aria-pressed={isPicked}
            className="block text-left text-lg before:absolute before:inset-0 active:before:bg-hint/10"
            onClick={() => onPick(!isPicked)}
          >
            {staff.name}
          </button>
          {staff.isBindingWX ? <p className="text-hint text-xs">微信已绑定</p> : <BindingLink />}
        </div>
        <ButtonRow>
          <BorderButton onPressed={() => callPhone(staff.mobile)}>打电话</BorderButton>
          {isLeader ? (
            <CustomButton className="w-18" onPressed={() => onLead(false)}>
              队长
            </CustomButton>
          ) : (
            <BorderButton
              className="pointer-events-auto! w-18"
              disabled={!isPicked}
              onPressed={() => onLead(true)}
            >
              设为队长
            </BorderButton>
          )}
        </ButtonRow>
      </div>
      {items.length > 0 && <TimeLine items={items} />}
    </fieldset>
  )
}

function BindingLink() {
  return (
    <button
      type="button"
      className="relative flex min-h-6 items-center text-accent text-xs after:absolute after:inset-x-0 after:top-0 after:-bottom-3 active:opacity-60"
      onClick={showWeChatBindingDialog}
    >
      微信未绑定
      <CaretRight className="size-3" />
    </button>
  )
}

function TimeLine({ items }: Pick<WorkerSchedule, 'items'>) {
  return (
    <ol className="mt-2 ml-8 rounded-lg bg-page px-2.5 text-xs">
      {items.map((item, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a visit may have no number
        <li key={place} className="group flex min-h-11.25 gap-2.5">
          <span className="flex shrink-0 flex-col items-center">
            <i className="w-px flex-1 bg-hint/40 group-first:invisible" />
            <i className="size-1.75 rounded-full bg-hint" />
            <i className="w-px flex-1 bg-hint/40 group-last:invisible" />
          </span>
          <span className="min-w-0 self-center py-1.5">
            {[spanOf(item).join('-'), item.contactName, item.jobName].join(' | ')}
            <span className="block truncate text-hint">{item.address}</span>
          </span>
        </li>
      ))}
    </ol>
  )
}
