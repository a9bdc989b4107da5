import type { ReactNode } from 'react'
import { toStringAsGood } from '#/base/numbers'
import { CheckIcon } from '#/widgets/controls/check-icon'
import { BottomButton } from '#/widgets/frame/bottom-button'

interface OrderButtonProps {
  label: string
  /** Stands behind the label once there is something to pay. */
  total: number
  disabled: boolean
  onPressed: () => void
}

export function OrderButton({ label, total, ...button }: OrderButtonProps) {
  return (
    <BottomButton {...button}>
      {total > 0 ? `${label} ${toStringAsGood(total, 2)}元` : label}
    </BottomButton>
  )
}

interface AgreementLineProps {
  isAgreed: boolean
  onChanged: (isAgreed: boolean) => void
  /** Buttons in it take their own taps. */
  children: ReactNode
}

/** What has to be ticked, above an `OrderButton`. */
export function AgreementLine({ isAgreed, onChanged, children }: AgreementLineProps) {
  return (
    <label className="-mb-2 relative flex min-h-11 shrink-0 items-center gap-1 border-line border-t bg-card px-2 py-1.5">
      <CheckIcon isChecked={isAgreed} />
      <input
        type="checkbox"
        className="absolute left-2 size-6 appearance-none rounded-full"
        checked={isAgreed}
        onChange={event => onChanged(event.target.checked)}
      />
      <span>{children}</span>
    </label>
  )
}
