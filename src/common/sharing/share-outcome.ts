import { showToast } from '#/common/navigation/toast'
import { saveImage } from '#/common/pictures/save-image'
import { isIos } from '#/platform/platform'

/** Closes what offered the share once WeChat has taken it; else the user is to try another way. */
export async function closeOnceShared(shared: boolean | Promise<boolean>, close: () => void) {
  if (await shared) close()
  else showToast('分享失败, 请使用其他方式分享!')
}

/** Saves a picture to the album, says so, and closes what offered that. */
export async function closeOnceSaved(picture: Blob, close: () => void, name = '.png') {
  if (!(await saveImage(picture, name))) return showToast('保存失败, 请检查相册权限后重试!')
  // An iPhone adds it to all photos.
  showToast(isIos ? '已保存至相册' : `已保存至相册/${import.meta.env.VITE_PRODUCT_NAME}`)
  close()
}
