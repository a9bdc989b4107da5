import type { ReactNode } from 'react'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { ButtonBar } from '#/widgets/frame/button-bar'

interface OrderButtonProps {
  isRound?: boolean
  disabled?: boolean
  className?: string
  onPressed?: () => void
  children: ReactNode
}

/** What can be done with an order: on its card, in a row, below its details. */
export function BorderButton(button: OrderButtonProps) {
  return <PrimaryButton {...button} size="compact" buttonType="outline" />
}

/** The filled one, for what is to be done next. */
export function CustomButton(button: OrderButtonProps) {
  return <PrimaryButton {...button} size="compact" />
}

/** The buttons at the end of a card or of a row. */
export function ButtonRow({ children }: { children: ReactNode }) {
  return <div className="flex justify-end gap-1.5 min-[360px]:gap-2">{children}</div>
}

/** The buttons below an order's details share its width; one alone takes the last third. */
export function ActionBar({ children }: { children: ReactNode }) {
  return (
    <ButtonBar className="flex justify-end gap-1 *:min-h-9 *:max-w-1/3 *:flex-1 min-[360px]:gap-2">
      {children}
    </ButtonBar>
  )
}
