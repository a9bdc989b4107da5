import { reencode } from '#/base/pictures/reencode'

const thumbnails = new WeakMap<Blob, Promise<Blob>>()

/** A small copy to show: in the page a photo of a phone's camera takes 50 MB, however small it is drawn. */
export function thumbnailOf(picture: Blob) {
  const thumbnail =
    thumbnails.get(picture) ??
    reencode(picture, 'image/jpeg', 80, { cover: { width: 480, height: 480 } }).catch(() => picture)
  thumbnails.set(picture, thumbnail)
  return thumbnail
}
