import type { ReactNode } from 'react'

interface BottomPanelProps {
  /** Read out when the panel opens. */
  label?: string
  /** Its height, if that does not follow from what it holds. */
  extent?: number
  children: ReactNode
}

/**
 * What a popup shows at the bottom of the screen, or on the keyboard:
 *
 *     pushPopup<Visit>(close => <BottomPanel extent={270}>…</BottomPanel>)
 */
export function BottomPanel({ label, extent, children }: BottomPanelProps) {
  return (
    <section
      role="dialog"
      aria-modal
      aria-label={label}
      className="sheet flex max-h-full flex-col overflow-hidden rounded-t-2xl bg-card shadow-[0_-1px_0_var(--line)] pb-[max(0px,env(safe-area-inset-bottom)-var(--keyboard,0px))]"
    >
      <div className="flex min-h-0 flex-col" style={{ height: extent }}>
        {children}
      </div>
    </section>
  )
}
