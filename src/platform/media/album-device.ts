import { Media } from '@capacitor-community/media'
import { dataUrl } from '#/base/pictures/data-url'

export async function saveToPhotos(picture: Blob, fileName: string, albumName: string) {
  let album = await findAlbum(albumName)
  if (!album) {
    await Media.createAlbum({ name: albumName })
    album = await findAlbum(albumName)
  }
  await Media.savePhoto({
    path: await dataUrl(picture),
    albumIdentifier: album?.identifier,
    // The phone adds the ending that fits the picture.
    fileName: fileName.replace(/\.[^.]*$/, ''),
  })
}

async function findAlbum(name: string) {
  const { albums } = await Media.getAlbums()
  return albums.find(album => album.name === name)
}
