import type { ReactNode } from 'react'
import { DangerButton, PrimaryButton } from '#/widgets/controls/buttons'
import { ButtonBar } from './button-bar'

interface BottomButtonProps {
  disabled?: boolean
  /** For what cannot be taken back. */
  isDanger?: boolean
  onPressed: () => void
  /** Another button, which takes the first third of the width. */
  beside?: ReactNode
  /** The two share the width equally. */
  isEven?: boolean
  children: ReactNode
}

/** What a screen is there for, as the `footer` of `Screen`. */
export function BottomButton({
  disabled,
  isDanger,
  onPressed,
  beside,
  isEven,
  children,
}: BottomButtonProps) {
  const Button = isDanger ? DangerButton : PrimaryButton
  return (
    <ButtonBar className={`gap-2 ${isEven ? 'grid auto-cols-fr grid-flow-col' : 'flex'}`}>
      {beside && <div className="grid flex-1">{beside}</div>}
      <Button size="large" className="min-w-0 flex-2" disabled={disabled} onPressed={onPressed}>
        <span className="truncate">{children}</span>
      </Button>
    </ButtonBar>
  )
}
