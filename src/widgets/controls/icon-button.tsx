import type { ReactNode } from 'react'

interface IconButtonProps {
  /** Read out in place of the icon. */
  label: string
  onPressed: () => void
  className?: string
  children: ReactNode
}

/** An icon with a finger-sized area around it. */
export function IconButton({ label, onPressed, className = '', children }: IconButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      className={`relative flex size-11 shrink-0 items-center justify-center rounded-full active:bg-hint/15 ${className}`}
      onPointerDown={event => event.preventDefault()}
      onClick={onPressed}
    >
      {children}
    </button>
  )
}
