import { UnsureError } from '#/api/client/api-exceptions'
import { customerApi } from '#/api/customer-api'
import { useController } from '#/base/state/use-controller'
import { ValueController } from '#/base/state/value-controller'
import { showToast } from '#/common/navigation/toast'
import { authorized, isSignedOut } from '#/common/session/failures'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { Media } from '#/common/uploads/media'
import { remotePaths } from '#/common/uploads/upload-checks'
import { uploadQueue } from '#/common/uploads/upload-queue'
import { showLoading } from '#/widgets/overlays/dialogs'

/** Uploads photos one by one and posts them as one follow-up: all, or none. False for none. */
export async function postFollowPhotos(unicode: string, files: File[]) {
  const progress = new ValueController('开始上传图片...')
  const hide = showLoading(<Progress text={progress} />)
  const photos: Media[] = []
  try {
    for (const file of files) {
      progress.value = `正在上传第${photos.length + 1}张图片...`
      const photo = Media.upload(file)
      uploadQueue.upload(photo.task)
      await photo.task.completion
      photos.push(photo)
    }
    progress.value = '正在保存...'
    await authorized(customerApi.postFollowImage(unicode, remotePaths(photos)))
    return true
  } catch (error) {
    // Of a save the user has been told why it failed, or to look first: they may be there.
    if (photos.length === files.length) return error instanceof UnsureError
    if (!isSignedOut(error)) {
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
