import { isNative } from '#/platform/platform'

/** Puts a picture among the phone's photos, in an album of that name. A browser downloads it. */
export async function saveToAlbum(picture: Blob, fileName: string, albumName: string) {
  if (isNative) {
    const { saveToPhotos } = await import('./album-device')
    await saveToPhotos(picture, fileName, albumName)
    return
  }
  const link = document.createElement('a')
  link.href = URL.createObjectURL(picture)
  link.download = fileName
  link.click()
  // The download reads it a little later.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}
