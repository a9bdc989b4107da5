import type { ReactNode } from 'react'

interface ButtonBarProps {
  /** How the buttons share it. */
  className: string
  children: ReactNode
}

/** The strip below a screen that holds its buttons, in line with the cards above. */
export function ButtonBar({ className, children }: ButtonBarProps) {
  return (
    <div
      className={`shrink-0 border-line border-t bg-card px-3 pt-2 pb-[max(10px,env(safe-area-inset-bottom)-var(--keyboard,0px))] ${className}`}
    >
      {children}
    </div>
  )
}
