import { md5 } from 'js-md5'
import { format } from '#/base/dates/dates'
import { isDebug } from '#/common/session/global'
import { saveToAlbum } from '#/platform/media/album'

/** Saves a picture to the app's album. False when the phone refuses. */
export async function saveImage(picture: Blob, imageName?: string) {
  const name = imageName?.trim() ? imageName : `${md5(await picture.arrayBuffer())}.jpg`
  try {
    const fileName = format(new Date(), 'yyyyMMddHHmmss') + name
    await saveToAlbum(picture, fileName, import.meta.env.VITE_PRODUCT_NAME)
    return true
  } catch (error) {
    if (isDebug) console.error(error)
    return false
  }
}
