import { toStringAsGood } from '#/base/numbers'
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
