import { type Media, UploadMedia } from './media'

interface UploadToasts {
  /** For an upload that has not succeeded. */
  failed: string
  /** In its place while the upload has not ended. */
  running?: string
  /** Where there must be a picture. */
  missing?: string
}

/**
 * A check for a form's row of one picture:
 *
 *     checks={{ logo: uploaded({ failed: '图片上传失败，请重新上传' }) }}
 */
export function uploaded({ failed, running = failed, missing }: UploadToasts) {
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
    running: `${name}正在上传, 请上传完成再保存!`,
  })

/**
 * The same for a grid; the toast gets the place of the first that is not there, counted from 1:
 *
 *     checks={{ photos: allUploaded(place => `第${place}张图片上传失败`) }}
 */
export function allUploaded(toast: (place: number) => string) {
  return (medias: readonly Media[] = []) => {
    const index = medias.findIndex(isUnfinished)
    return index < 0 ? undefined : toast(index + 1)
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
