import { customerApi } from '#/api/customer-api'
import { useController } from '#/base/state/use-controller'
import { ValueController } from '#/base/state/value-controller'
import { showToast } from '#/common/navigation/toast'
import { authorized, isSignedOut } from '#/common/session/failures'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import type { UploadMedia } from '#/common/uploads/media'
import { isUnfinished, remotePaths } from '#/common/uploads/upload-checks'
import { uploadQueue } from '#/common/uploads/upload-queue'
import { showLoading } from '#/widgets/overlays/dialogs'

/** Uploads photos one by one and posts them as one follow-up: all, or none. False for none. */
export async function postFollowPhotos(unicode: string, photos: readonly UploadMedia[]) {
  const progress = new ValueController('开始上传图片...')
  const hide = showLoading(<Progress text={progress} />)
  try {
    for (const [place, { task }] of photos.entries()) {
      progress.value = `正在上传第${place + 1}张图片...`
      uploadQueue.upload(task)
      await task.completion
    }
    progress.value = '正在保存...'
    await authorized(customerApi.postFollowImage(unicode, remotePaths(photos)))
    return true
  } catch (error) {
    // Of a failed save the user has been told.
    if (photos.some(isUnfinished) && !isSignedOut(error)) {
      showToast(profileNotifier.debugMode ? `上传图片失败, ${error}` : '上传图片失败!')
    }
    return false
  } finally {
    hide()
  }
}

function Progress({ text }: { text: ValueController<string> }) {
  return useController(text)[1]
}
