/*
 * Draws a bottom sheet in place of handing something over to another app, and turns the user's tap
 * into that app's answer. `showHandover` picks one of two sheets, spreads the handover into it as
 * props and pushes it as a popup. The sheet's buttons then call `close`, and the value they pass
 * becomes the popup's result. Neither sheet keeps state of its own.
 */
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import type { Handover } from '#/platform/stand-in'
import { PrimaryButton, SecondaryButton } from '#/widgets/controls/buttons'
import { BottomPanel } from './bottom-panel'

/** Shows in a browser what another app would get. True when that app is to accept it. */
export function showHandover(handover: Handover) {
  // Any truthy amount selects the cashier; without one the general sheet is used, which never
  // shows an amount.
  const Sheet = handover.amount ? CashierSheet : StandInSheet
  return pushPopup<boolean>(close => <Sheet {...handover} close={close} />)
}

type SheetProps = Handover & { close: Close<boolean> }

/**
 * Its three buttons give three results: true for paid, false for a simulated failure, and nothing
 * for a cancelled payment. Keep `close()` without an argument, or cancelling could no longer be
 * told from failing.
 */
function CashierSheet({ app, action, title, amount, close }: SheetProps) {
  return (
    <BottomPanel label={`${app}：${action}`}>
      <div className="flex flex-col gap-4 p-4 text-center">
        <h2 className="font-medium text-base">
          {app}：{action}
        </h2>
        <div>
          <div className="text-hint">{title}</div>
          <div className="font-medium text-3xl">￥{amount}</div>
        </div>
        <p className="text-hint text-xs">这是演示用的收银台，不会扣款</p>
        <PrimaryButton onPressed={() => close(true)}>确认支付</PrimaryButton>
        <div className="flex gap-3">
          <SecondaryButton className="flex-1" onPressed={() => close()}>
            取消支付
          </SecondaryButton>
          <SecondaryButton className="flex-1" onPressed={() => close(false)}>
            模拟失败
          </SecondaryButton>
        </div>
      </div>
    </BottomPanel>
  )
}

/**
 * Title, text, address and picture are each left out when empty. `isAnswer` changes only the
 * sentence below them: the content is either what the app would send back or what it would
 * receive.
 */
function StandInSheet({ app, action, title, text, address, picture, isAnswer, close }: SheetProps) {
  return (
    <BottomPanel label={`${app}：${action}`}>
      <div className="flex min-h-0 flex-col gap-4 p-4">
        <h2 className="text-center font-medium text-base">
          {app}：{action}
        </h2>
        <div className="flex min-h-0 gap-3 overflow-y-auto rounded-lg bg-page p-3">
          <div className="min-w-0 flex-1 whitespace-pre-wrap">
            {title && <div className="text-base">{title}</div>}
            {text && <div>{text}</div>}
            {address && <div className="text-link text-xs">{address}</div>}
          </div>
          {picture && <img className="size-16 shrink-0 object-contain" src={picture} alt="" />}
        </div>
        <p className="text-center text-hint text-xs">
          浏览器中没有{app}，{isAnswer ? '以上是演示用的内容' : '以上是将要交给它的内容'}
        </p>
        <div className="flex gap-3">
          <SecondaryButton className="flex-1" onPressed={() => close(false)}>
            拒绝
          </SecondaryButton>
          <PrimaryButton className="flex-1" onPressed={() => close(true)}>
            接受
          </PrimaryButton>
        </div>
      </div>
    </BottomPanel>
  )
}
