import { useObjectUrl } from '#/base/pictures/use-object-url'
import { type Media, RemoteMedia, UploadMedia } from '#/common/uploads/media'

/** Where an element of the page finds the whole of a medium. */
export function useMediaAddress(media: Media) {
  const local = useObjectUrl(media instanceof UploadMedia ? media.task.file : undefined)
  return media instanceof RemoteMedia ? media.mediaPath : local
}
