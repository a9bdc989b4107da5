import { Media } from './media'

/** Where a picture lies that a save has just sent. One that was known by its address has not moved. */
export function savedAddress(picture: Media | undefined) {
  const remotePath = picture?.remotePath
  return remotePath ? Media.remote({ remotePath }).mediaPath : undefined
}
