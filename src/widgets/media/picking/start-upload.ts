import { showToast } from '#/common/navigation/toast'
import { authorized } from '#/common/session/failures'
import { Media, type UploadMedia } from '#/common/uploads/media'
import { SenderGoneError, uploadQueue } from '#/common/uploads/upload-queue'

/** Both functions are those of the moment of the pick, and are called also after the screen has closed. */
export interface UploadProps {
  /** How well pictures are kept, up to 100; 60 unless given. */
  quality?: number
  /**
   * For a screen that saves each picture on its own: the call that does it. When it fails the user
   * is told, the picture is marked as failed, and "重新上传" repeats this call alone.
   */
  register?: (remotePath: string, media: UploadMedia) => Promise<unknown>
  /** With `register`: the toast for a file that did not reach the store, if not the usual one. */
  failedText?: string
  /** Called once, also when it took several attempts. */
  onUploadSuccess?: (remotePath: string, media: UploadMedia) => void
}

/** A picked file as a medium whose upload is on its way, unless it is to wait for "上传". */
export function startUpload(
  file: File,
  { quality, register, failedText, onUploadSuccess }: UploadProps,
  autoUpload = true,
) {
  const media: UploadMedia = Media.upload(file, {
    quality,
    register: async remotePath => {
      const call = register?.(remotePath, media)
      if (call) await authorized(call)
    },
  })
  const { task } = media
  const stop = task.changes.subscribe(() => {
    // The screen may have closed, and with it the only mark of the failure.
    const isTold = register && !(task.error instanceof SenderGoneError)
    if (isTold && task.status === 'failed' && !task.storedPath) {
      showToast(failedText ?? `${media.isVideo ? '视频' : '照片'}上传失败, 请重新上传!`)
    }
    if (!media.remotePath) return
    stop()
    onUploadSuccess?.(media.remotePath, media)
  })
  if (autoUpload) uploadQueue.upload(task)
  return media
}
