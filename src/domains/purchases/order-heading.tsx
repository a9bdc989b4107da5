import type { ReactNode } from 'react'

interface OrderHeadingProps {
  state: string
  /** Green once nothing is left to wait for, blue until then. */
  isDone: boolean
  children: ReactNode
}

/** The top of an order's card: what it is about, its state, and a line in the state's colour. */
export function OrderHeading({ state, isDone, children }: OrderHeadingProps) {
  return (
    <span
      className={`flex items-center gap-2 border-b pb-2 text-base ${isDone ? 'border-success/50' : 'border-link/50'}`}
    >
      <span className="min-w-0 flex-1">{children}</span>
      <span className={`shrink-0 ${isDone ? 'text-success' : 'text-link'}`}>{state}</span>
    </span>
  )
}
