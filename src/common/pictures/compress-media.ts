import { reencode } from '#/base/pictures/reencode'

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

/** A JPEG stays as it is. Fails for a file that is no picture, whatever its name says. */
export async function toJpg(file: File) {
  if (/\.jpe?g$/i.test(file.name) && (await startsAsJpeg(file))) return file
  const name = `${file.name.replace(/(.)\.[^.]*$/, '$1')}.jpg`
  return new File([await reencode(file, 'image/jpeg', 95)], name, { type: 'image/jpeg' })
}

/** Asking an `Image` would copy the whole photo into the page, which makes it stutter. */
async function startsAsJpeg(file: File) {
  const [first, second] = new Uint8Array(await file.slice(0, 2).arrayBuffer())
  return first === 0xff && second === 0xd8
}
