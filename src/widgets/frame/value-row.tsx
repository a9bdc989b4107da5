import type { ReactNode } from 'react'

interface ValueRowProps {
  /** With its colon, if it is to have one. */
  label: ReactNode
  /** 'end' sets the value at the right edge, as on a bill. A long one fills its lines from the left. */
  align?: 'start' | 'end'
  /** Stands for a value that is missing. */
  placeholder?: string
  children: ReactNode
}

/** A line of a card: a grey label, and its value, which wraps beside it. */
export function ValueRow({ label, align = 'start', placeholder, children }: ValueRowProps) {
  return (
    <span className="flex gap-1 py-0.5">
      <span className="shrink-0 text-hint">{label}</span>
      <span className={`min-w-0 whitespace-pre-line ${align === 'end' ? 'ml-auto' : 'flex-1'}`}>
        {children === undefined || children === '' ? placeholder : children}
      </span>
    </span>
  )
}
