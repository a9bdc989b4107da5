import type { ReactNode } from 'react'

interface FloatingButtonProps {
  /** Read out in place of an icon. */
  label?: string
  onPressed: () => void
  children: ReactNode
}

/** A round button above the lower right corner of a screen's content: the last child of `Screen`. */
export function FloatingButton({ label, onPressed, children }: FloatingButtonProps) {
  return (
    <div className="sticky bottom-0 h-0 shrink-0">
      <button
        type="button"
        aria-label={label}
        className="absolute right-4 bottom-4 flex size-14 items-center justify-center rounded-full bg-accent text-on-accent text-sm leading-tight shadow-lg active:brightness-90"
        onClick={onPressed}
      >
        {children}
      </button>
    </div>
  )
}
