import type { ReactNode } from 'react'
import { MediaPreviewer } from '#/widgets/media/viewing/media-previewer'
import { MediaPicker } from './media-picker'
import { type SinglePickProps, useSinglePick } from './use-single-pick'

interface MediaSinglePickUploaderProps extends SinglePickProps {
  /** Its size. */
  className: string
  /** What the dashed box shows while it is empty, in place of the plus. */
  placeholder?: ReactNode
}

/** A box for one photo or video of a form: picks it, uploads it, and shows how that goes. */
export function MediaSinglePickUploader({
  className,
  placeholder,
  ...pick
}: MediaSinglePickUploaderProps) {
  const { media, showActions } = useSinglePick(pick)
  return media ? (
    <MediaPreviewer
      media={media}
      className={`rounded-[5px] ${className}`}
      onPressed={showActions}
    />
  ) : (
    <MediaPicker className={className} onPressed={showActions}>
      {placeholder}
    </MediaPicker>
  )
}
