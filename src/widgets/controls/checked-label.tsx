import type { ReactNode } from 'react'
import Check from '~icons/ph/check-bold'

interface CheckedLabelProps {
  /** Left out by labels that do something else than being checked. */
  isChecked?: boolean
  onPressed?: () => void
  children: ReactNode
}

/** A chip to choose by a tap. The chosen one has an edge, and a tick in its corner. */
export function CheckedLabel({ isChecked, onPressed, children }: CheckedLabelProps) {
  return (
    <button
      type="button"
      aria-pressed={isChecked}
      // Also takes the taps between it and the next one.
      className={`relative flex h-9 w-full items-center justify-center rounded-md border px-1 text-center text-base after:absolute after:-inset-1.25 active:opacity-70 ${isChecked ? 'border-accent bg-accent/8 text-accent' : 'border-transparent bg-hint/12'}`}
      onClick={onPressed}
    >
      {children}
      {isChecked && (
        <span className="absolute right-0 bottom-0 flex size-4.5 items-end justify-end overflow-hidden rounded-br-[5px] bg-[linear-gradient(135deg,transparent_50%,var(--accent)_50%)] p-px text-on-accent">
          <Check className="size-2.25" />
        </span>
      )}
    </button>
  )
}
