import type { ReactNode } from 'react'
import { PrimaryButton } from '#/widgets/controls/buttons'

interface BottomButtonProps {
  disabled?: boolean
  onPressed: () => void
  children: ReactNode
}

/** What a screen is there for, as the `footer` of `Screen`. */
export function BottomButton({ disabled, onPressed, children }: BottomButtonProps) {
  return (
    <div className="shrink-0 bg-card p-2 pb-[max(10px,env(safe-area-inset-bottom)-var(--keyboard,0px))]">
      <PrimaryButton size="large" className="w-full" disabled={disabled} onPressed={onPressed}>
        <span className="truncate">{children}</span>
      </PrimaryButton>
    </div>
  )
}
