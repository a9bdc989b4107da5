import { ChangeNotifier } from '#/base/state/change-notifier'
import { Task } from '#/base/tasks/limited-task-scheduler'

export type UploadTaskStatus = 'waiting' | 'scheduled' | 'uploading' | 'success' | 'failed'

export interface UploadOptions {
  /** How well a picture is kept, up to 100; 60 unless given. */
  quality?: number
  /** The last step of the upload: when it fails the task has failed, and a new attempt repeats it alone. */
  register?: (remotePath: string) => Promise<unknown>
}

/** One file on its way to the object store. Its `completion` gives the path that it has there. */
export class UploadTask extends Task<string> {
  readonly changes = new ChangeNotifier()
  readonly quality: number
  readonly register: UploadOptions['register']
  status: UploadTaskStatus = 'waiting'
  /** From 0 to 1; none as long as it is not known. */
  progress?: number
  /** What the file is to be called in the store, from the first attempt on. */
  serverKey?: string
  /** The last attempt got no answer: the store may have the file. */
  mayBeStored = false
  /** Its path once the store has it, whether `register` has succeeded or not. */
  storedPath?: string

  constructor(
    readonly file: File,
    { quality = 60, register }: UploadOptions = {},
  ) {
    super()
    this.quality = quality
    this.register = register
  }

  /** Whether it waits for its turn or runs. */
  get isBusy() {
    return this.status === 'scheduled' || this.status === 'uploading'
  }

  readonly onUploadProgress = (sent: number, total: number) => {
    this.progress = total > 0 ? sent / total : undefined
    this.changes.notifyListeners()
  }

  protected override onScheduled() {
    this.progress = undefined
    this.#become('scheduled')
  }

  protected override onStarted() {
    this.#become('uploading')
  }

  protected override onSuccess() {
    this.#become('success')
  }

  protected override onFailed() {
    this.#become('failed')
  }

  #become(status: UploadTaskStatus) {
    this.status = status
    this.changes.notifyListeners()
  }
}
