import { reencode } from '#/base/reencode'

/** Whether a path or file name is a video's. Everything else counts as a picture. */
export function videoHits(path: string) {
  return /\.(mp4|avi)$/i.test(path)
}

/** Makes a picture smaller before it is uploaded. Videos stay as they are, and all with quality 0. */
export async function compressMedia(blob: Blob, name: string, quality: number) {
  if (quality <= 0 || blob.type.startsWith('video/') || videoHits(name)) return blob
  // iPhones take photos as HEIC: as PNG they would get several times larger.
  return reencode(blob, /\.(jpe?g|hei[cf])$/i.test(name) ? 'image/jpeg' : 'image/png', quality)
}

export async function toJpg(file: File) {
  if (/\.jpe?g$/i.test(file.name)) return file
  const name = `${file.name.replace(/(.)\.[^.]*$/, '$1')}.jpg`
  return new File([await reencode(file, 'image/jpeg', 95)], name, { type: 'image/jpeg' })
}
