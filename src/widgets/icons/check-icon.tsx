import CheckCircle from '~icons/ph/check-circle'
import Circle from '~icons/ph/circle'

/** In front of a row of which several can be picked. */
export function CheckIcon({ isChecked }: { isChecked: boolean }) {
  return isChecked ? (
    <CheckCircle className="relative size-6 shrink-0 self-center text-accent" />
  ) : (
    <Circle className="relative size-6 shrink-0 self-center text-hint" />
  )
}
