import type { ReactNode } from 'react'
import { translucent } from '#/base/colors'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'

interface PictureTileProps {
  title: string
  subtitle?: string
  /** The colour that its ground has a touch of, on light and on dark. */
  tint: string
  picture: ReactNode
  /** Without it the tile takes no taps. */
  onPressed?: () => void
  className?: string
}

/** A coloured tile with a picture in its lower right corner. */
export function PictureTile({
  title,
  subtitle,
  tint,
  picture,
  onPressed,
  className = '',
}: PictureTileProps) {
  return (
    <button
      type="button"
      disabled={!onPressed}
      className={`@container relative flex min-w-0 flex-col items-start overflow-hidden rounded-card p-3 text-left enabled:active:brightness-95 ${className}`}
      style={{
        background: `radial-gradient(circle at 85% 85%, ${ground(tint, 2)}, ${ground(tint, 1)} 75%) var(--card)`,
      }}
      onClick={onPressed}
    >
      <span className="absolute right-1.5 bottom-1.5">{picture}</span>
      <span className="relative w-full font-medium text-[20px] leading-tight">
        <AutoSizeText>{title}</AutoSizeText>
      </span>
      <span className="relative mt-0.5 line-clamp-3 whitespace-pre-line text-hint text-xs leading-4">
        {subtitle}
      </span>
    </button>
  )
}

function ground(tint: string, depth: number) {
  return translucent(tint, `calc(${depth} * var(--tint))`)
}
