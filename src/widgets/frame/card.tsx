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

/** Cards and groups below one another, with the margins and gaps that all screens have. */
export function CardStack({ children }: { children: ReactNode }) {
  return <div className="flex shrink-0 flex-col gap-2 px-3 py-2">{children}</div>
}
