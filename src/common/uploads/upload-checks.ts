import { type Media, UploadMedia } from './media'

interface UploadToasts {
  failed: string
  /** While the upload has not ended. */
  running?: string
  /** Where there must be a picture. */
  missing?: string
}

const inProgress = (name: string) => `${name}正在上传, 请上传完成再保存!`

/**
 * A check for a form's row of one picture:
 *
 *     checks={{ logo: uploaded({ failed: '图片上传失败，请重新上传' }) }}
 */
export function uploaded({ failed, running = inProgress('图片'), missing }: UploadToasts) {
  return (media: Media | undefined) => {
    if (!media) return missing
    if (!isUnfinished(media)) return undefined
    return media.task.status === 'failed' ? failed : running
  }
}

/** The same with the usual toasts, for a picture that goes by this name. */
export const uploadedAs = (name: string) =>
  uploaded({
    failed: `${name}上传失败, 请重新上传!`,
    running: inProgress(name),
  })

/**
 * The same for a grid of what goes by this name; the toast tells the place of the first that is not
 * there:
 *
 *     checks={{ photos: allUploaded('图片') }}
 */
export function allUploaded(name: string) {
  return (medias: readonly Media[] = []) => {
    const index = medias.findIndex(isUnfinished)
    const as = `第${index + 1}张${name}`
    return uploaded({ failed: `${as}上传失败`, running: inProgress(as) })(medias[index])
  }
}

/** What a save sends of a grid. */
export function remotePaths(medias: readonly Media[] = []) {
  return medias.flatMap(media => media.remotePath || [])
}

/** Of an upload that waits, runs or has failed. */
export function isUnfinished(media: Media | undefined): media is UploadMedia {
  return media instanceof UploadMedia && media.task.status !== 'success'
}
