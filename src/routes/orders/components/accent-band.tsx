import type { ReactNode } from 'react'

/** Lays a card over the lower edge of a band in the accent colour. */
export function AccentBand({ children }: { children: ReactNode }) {
  return (
    <div className="relative isolate shrink-0 before:absolute before:inset-x-0 before:top-0 before:-z-1 before:h-20 before:bg-band">
      {children}
    </div>
  )
}
