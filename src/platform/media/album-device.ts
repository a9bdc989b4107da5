import { Media } from '@capacitor-community/media'
import { dataUrl } from '#/base/pictures/data-url'
import { isIos } from '#/platform/platform'

export async function saveToPhotos(picture: Blob, fileName: string, albumName: string) {
  await Media.savePhoto({
    path: await dataUrl(picture),
    // An iPhone would ask for the right to see all photos first.
    albumIdentifier: isIos ? undefined : await albumOf(albumName),
    // The phone adds the ending that fits the picture.
    fileName: fileName.replace(/\.[^.]*$/, ''),
  })
}

async function albumOf(name: string) {
  const find = async () => {
    const { albums } = await Media.getAlbums()
    return albums.find(album => album.name === name)?.identifier
  }
  const known = await find()
  if (known) return known
  await Media.createAlbum({ name })
  return find()
}
