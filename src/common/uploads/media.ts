import { videoHits } from '#/common/pictures/compress-media'
import { profileUtils } from '#/common/session/profile-utils'
import { type UploadOptions, UploadTask } from './upload-task'

export type MediaType = 'image' | 'video'

/** Each may be a whole address or a path in the object store. */
interface RemoteAddresses {
  remoteFullPath?: string
  remotePath?: string
  remoteThumbPath?: string
}

let lastKey = 0

/** A picture or a video. It never changes, and equals only itself. */
export abstract class Media {
  readonly key = ++lastKey

  /** Its path in the object store, which a save sends. One known by its whole address has none. */
  abstract readonly remotePath: string | undefined

  constructor(readonly suggestName: string) {}

  get isVideo() {
    return videoHits(this.suggestName)
  }

  static remote({ remoteFullPath, remotePath, remoteThumbPath }: RemoteAddresses) {
    const path = remotePath || remoteFullPath || ''
    return new RemoteMedia(
      remoteFullPath && isWhole(remoteFullPath) ? remoteFullPath : whole(path),
      isWhole(path) ? undefined : path,
      remoteThumbPath ? whole(remoteThumbPath) : undefined,
    )
  }

  /** What a record has stored, if anything: `useForm({ avatar: Media.stored(user.avatar) })`. */
  static stored(remotePath: string | undefined, remoteThumbPath?: string): Media | undefined {
    return remotePath?.trim() ? Media.remote({ remotePath, remoteThumbPath }) : undefined
  }

  /** Nothing is sent before its task is handed to the `uploadQueue`. */
  static upload(file: File, options?: UploadOptions) {
    return new UploadMedia(new UploadTask(file, options))
  }
}

export class RemoteMedia extends Media {
  constructor(
    readonly mediaPath: string,
    readonly remotePath: string | undefined,
    readonly thumbPath = mediaPath,
  ) {
    super(mediaPath.replace(/[?#].*$/, '').replace(/^.*\//, ''))
  }
}

export class UploadMedia extends Media {
  constructor(readonly task: UploadTask) {
    super(task.file.name)
  }

  /** None until the upload has succeeded. */
  get remotePath() {
    return this.task.status === 'success' ? this.task.storedPath : undefined
  }
}

const isWhole = (address: string) => /^https?:\/\//i.test(address)

const whole = (path: string) =>
  isWhole(path) ? path : (profileUtils.profile.system?.fileUrl ?? '') + path
