import { formatCnYMD } from '#/base/dates/dates'
import { toStringAsGood } from '#/base/numbers'
import { pushPopup } from '#/common/navigation/navigator'
import { type CardHolder, holderText } from '#/domains/purchases/card-holder'
import { PrimaryButton, SecondaryButton } from '#/widgets/controls/buttons'
import { ValueRow } from '#/widgets/frame/value-row'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'

interface Purchase {
  name: string
  start: Date
  end: Date
  aunties: readonly CardHolder[]
  total: number
}

/** Sums up what is about to be bought. True when the user goes on. */
export function confirmPurchase({ name, start, end, aunties, total }: Purchase) {
  return pushPopup<boolean>(close => (
    <BottomPanel label="确认投保">
      <div className="mx-3 min-h-0 select-text overflow-y-auto border-line border-b pt-4 pb-3">
        <ValueRow label="保险名称：">{name}</ValueRow>
        <ValueRow label="生效日期：">
          {formatCnYMD(start)}-<span className="inline-block">{formatCnYMD(end)}</span>
        </ValueRow>
        <ValueRow label="被保人：">{aunties.map(holderText).join('、')}</ValueRow>
      </div>
      <p className="p-3 text-base">
        确认为以上人员购买<b className="text-danger">{toStringAsGood(total, 2)}</b>元的保险码?
      </p>
      <div className="flex gap-2 px-3 pb-3">
        <SecondaryButton className="flex-1" onPressed={() => close(false)}>
          取消
        </SecondaryButton>
        <PrimaryButton className="flex-1" onPressed={() => close(true)}>
          确定
        </PrimaryButton>
      </div>
    </BottomPanel>
  ))
}
