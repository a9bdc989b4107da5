import { Media } from '#/common/uploads/media'
import { MediaPreviewer } from './viewing/media-previewer'

interface PhotoGridProps {
  /** Whole addresses, or paths in the object store. */
  photos: readonly { url?: string; thumbUrl?: string }[]
  className?: string
  /** A border, say. */
  cellClassName?: string
}

/** Stored photos and videos in square cells; a tap opens one. */
export function PhotoGrid({ photos, className = '', cellClassName = '' }: PhotoGridProps) {
  return (
    <div className={`grid grid-cols-[repeat(auto-fill,minmax(72px,1fr))] gap-1 ${className}`}>
      {photos.map(({ url, thumbUrl }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a record may hold the same photo twice
        <Cell key={index} url={url} thumbUrl={thumbUrl} className={cellClassName} />
      ))}
    </div>
  )
}

function Cell({ url, thumbUrl, className }: PhotoGridProps['photos'][0] & { className: string }) {
  const media = Media.stored(url, thumbUrl)
  return media && <MediaPreviewer media={media} className={`aspect-square rounded ${className}`} />
}
