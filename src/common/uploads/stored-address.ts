import { Media } from './media'

/** The whole address of what a record names by its path in the object store, if it names any. */
export function storedAddress(remotePath: string | undefined) {
  return remotePath?.trim() ? Media.remote({ remotePath }).mediaPath : undefined
}

/** Where a picture lies that a save has just sent. One that was known by its address has not moved. */
export const savedAddress = (picture: Media | undefined) => storedAddress(picture?.remotePath)
