import { MediaThumb, type MediaThumbProps } from '#/widgets/media/media-thumb'
import { enterFullscreen } from './enter-fullscreen'

interface MediaPreviewerProps extends MediaThumbProps {
  /** Its size and its corners. */
  className: string
  /** In place of opening it. */
  onPressed?: () => void
}

/** A picture or video in small, which a tap opens on the whole screen. */
export function MediaPreviewer({ className, onPressed, ...thumb }: MediaPreviewerProps) {
  const { media } = thumb
  return (
    <span className={`relative block shrink-0 active:opacity-80 ${className}`}>
      <button
        type="button"
        aria-label={media.isVideo ? '视频' : '图片'}
        className="absolute inset-0 size-full rounded-[inherit]"
        onClick={onPressed ?? (() => enterFullscreen(media))}
      />
      {/* Only "重新加载" takes a tap, and leaves a rim: a picture that is gone for good can still be deleted. */}
      <span className="pointer-events-none rounded-[inherit] [&_button]:inset-y-1/5">
        <MediaThumb {...thumb} />
      </span>
    </span>
  )
}
