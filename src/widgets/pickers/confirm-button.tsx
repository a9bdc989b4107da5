import { DoneButton } from '#/widgets/controls/bar-buttons'

interface ConfirmButtonProps {
  /** How many are picked, and how many can be. */
  count: number
  max: number
  disabled: boolean
  onPressed: () => void
}

/** Ends picking on a page, from the bar above it. */
export function ConfirmButton({ count, max, ...button }: ConfirmButtonProps) {
  const counter = max === Infinity ? count && `(${count}) ` : max > 1 && `(${count}/${max}) `
  return <DoneButton {...button}>{counter || ''}确定</DoneButton>
}
