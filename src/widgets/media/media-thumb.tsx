import { type ReactNode, useEffect, useState } from 'react'
import { useObjectUrl } from '#/base/pictures/use-object-url'
import { thumbnailOf } from '#/common/pictures/thumbnail'
import { type Media, RemoteMedia, UploadMedia } from '#/common/uploads/media'
import PlayCircle from '~icons/ph/play-circle'
import { NetworkPicture } from './network-picture'
import { UploadStatus } from './picking/upload-status'
import { useMediaAddress } from './use-media-address'

export interface MediaThumbProps {
  media: Media
  fit?: 'cover' | 'contain'
  /** False shows a plain sign in place of a video's first frame. */
  enableVideoThumb?: boolean
  /** Stands there when a stored picture fails, in place of the way to load it again. */
  fallback?: ReactNode
}

/** A medium in small, with how far its upload has come. It fills the nearest positioned box. */
export function MediaThumb({ media, fit, enableVideoThumb = true, fallback }: MediaThumbProps) {
  const look = `size-full ${fit === 'contain' ? 'object-contain' : 'object-cover'}`
  return (
    <span key={media.key} className="absolute inset-0 flex overflow-hidden rounded-[inherit]">
      {media.isVideo ? (
        <>
          <span className="size-full bg-hint/40">
            {enableVideoThumb && <FirstFrame media={media} className={look} />}
          </span>
          <span className="absolute inset-0 flex items-center justify-center bg-black/30 text-white">
            <PlayCircle className="size-9" />
          </span>
        </>
      ) : media instanceof RemoteMedia ? (
        <NetworkPicture
          address={media.thumbPath}
          fit={fit}
          fallback={fallback}
          className="size-full"
        />
      ) : (
        media instanceof UploadMedia && <LocalThumb file={media.task.file} className={look} />
      )}
      {media instanceof UploadMedia && <UploadStatus task={media.task} />}
    </span>
  )
}

function FirstFrame({ media, className }: { media: Media; className: string }) {
  const address = useMediaAddress(media)
  // Safari draws no frame unless it is sent to one.
  const source = address && `${address}#t=0.001`
  return <video src={source} preload="metadata" muted playsInline className={className} />
}

function LocalThumb({ file, className }: { file: File; className: string }) {
  const [thumbnail, setThumbnail] = useState<Blob>()
  const source = useObjectUrl(thumbnail)
  useEffect(() => {
    void thumbnailOf(file).then(setThumbnail)
  }, [file])
  if (!source) return <span className="size-full bg-hint/10" />
  return <img src={source} alt="" decoding="async" draggable={false} className={className} />
}
