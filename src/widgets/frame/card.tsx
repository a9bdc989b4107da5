import type { ReactNode } from 'react'

interface CardProps {
  title?: ReactNode
  /** For rows and pictures that bring their own margins. */
  isFlush?: boolean
  /** Makes one button of the card, which must then hold no other. */
  onPressed?: () => void
  /** How the content is laid out. */
  className?: string
  children: ReactNode
}

/** A white group on the grey page. */
export function Card({ title, isFlush, onPressed, className = '', children }: CardProps) {
  const Box = onPressed ? 'button' : 'section'
  return (
    <Box
      type={onPressed && 'button'}
      className={`w-full shrink-0 overflow-clip rounded-card bg-card text-left ${isFlush ? '' : 'p-3'} ${onPressed ? 'active:bg-hint/10' : ''} ${className}`}
      onClick={onPressed && (() => onPressed())}
    >
      {title && <h2 className={`font-medium text-base ${isFlush ? 'p-3' : 'pb-2'}`}>{title}</h2>}
      {children}
    </Box>
  )
}

/**
 * Takes the taps of a card that holds other buttons too. It comes first in it; the card and those
 * buttons are `relative`.
 */
export function CardTap({ label, onPressed }: { label?: string; onPressed: () => void }) {
  return (
    <button
      type="button"
      aria-label={label}
      className="absolute inset-0 active:bg-hint/10"
      onClick={() => onPressed()}
    />
  )
}

/** Cards and groups below one another, with the margins and gaps that all screens have. */
export function CardStack({ children }: { children: ReactNode }) {
  return <div className="flex shrink-0 flex-col gap-2 px-3 py-2">{children}</div>
}

/** Stands in a card that has nothing to show yet, and says how that can change. */
export function CardHint({ children }: { children: string }) {
  return (
    <p className="flex min-h-25 items-center justify-center whitespace-pre-line px-3 text-center text-hint">
      {children}
    </p>
  )
}
