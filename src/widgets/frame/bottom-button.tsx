import type { ReactNode } from 'react'
import { PrimaryButton } from '#/widgets/controls/buttons'

interface BottomButtonProps {
  onPressed: () => void
  children: ReactNode
}

/** What a screen is there for, as the `footer` of `Screen`. */
export function BottomButton({ onPressed, children }: BottomButtonProps) {
  return (
    <div className="shrink-0 bg-card p-2 pb-[max(10px,env(safe-area-inset-bottom)-var(--keyboard,0px))]">
      <PrimaryButton className="h-12.5 w-full text-lg" onPressed={onPressed}>
        <span className="truncate px-2">{children}</span>
      </PrimaryButton>
    </div>
  )
}
