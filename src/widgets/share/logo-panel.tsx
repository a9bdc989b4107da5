import type { ReactNode } from 'react'
import { useLayer } from '#/widgets/frame/use-layer'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'

export interface LogoCell {
  caption: string
  logo: ReactNode
  /** A strip along its lower edge that tells it from others with the same logo. */
  band?: keyof typeof bands
  onPressed: () => void
}

const bands = { 名片: 'bg-danger', 海报: 'bg-danger', 链接: 'bg-success' }

interface LogoPanelProps {
  /** Read out when the panel opens. */
  label: string
  /** Stands above the logos. */
  title?: ReactNode
  cells: LogoCell[]
}

/** A popup with logos to choose from, side by side, and a way out. */
export function LogoPanel({ label, title, cells }: LogoPanelProps) {
  const { close } = useLayer()
  return (
    <BottomPanel label={label}>
      {title && <div className="min-h-0 overflow-y-auto border-line border-b px-2">{title}</div>}
      {/* On a narrow phone five of them scroll before their captions touch. */}
      <div className="flex shrink-0 overflow-x-auto pt-4 pb-3 *:min-w-18">
        {cells.map(({ caption, logo, band, onPressed }) => (
          <div
            key={caption}
            className="ml-auto flex max-w-22.5 flex-1 flex-col items-center gap-1.5 last:mr-auto"
          >
            <button
              type="button"
              aria-label={caption}
              className="flex aspect-square w-[calc(100%-8px)] max-w-16 flex-col items-center overflow-clip rounded-card border border-hint/40 active:bg-hint/10"
              onClick={onPressed}
            >
              <span className="flex flex-1 items-center">{logo}</span>
              {band && (
                <span className={`w-full text-on-accent text-xs ${bands[band]}`}>{band}</span>
              )}
            </button>
            <span aria-hidden className="whitespace-pre-line text-center text-xs">
              {caption}
            </span>
          </div>
        ))}
      </div>
      <button
        type="button"
        className="h-12.5 shrink-0 border-line border-t text-accent text-base active:bg-hint/10"
        onClick={() => close()}
      >
        取消
      </button>
    </BottomPanel>
  )
}
