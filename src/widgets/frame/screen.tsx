import type { ReactNode } from 'react'

interface ScreenProps {
  header?: ReactNode
  footer?: ReactNode
  className?: string
  children: ReactNode
}

/** The frame of every page: a bar, the part that scrolls, and what stands below it. */
export function Screen({ header, footer, className = '', children }: ScreenProps) {
  return (
    <>
      {header}
      <main
        className={`flex min-h-0 flex-1 flex-col overflow-y-auto overscroll-contain ${className}`}
      >
        {children}
      </main>
      {footer}
    </>
  )
}
