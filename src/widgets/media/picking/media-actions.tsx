import { UnsureError } from '#/api/client/api-exceptions'
import { sendings } from '#/api/client/sendings'
import { type Media, UploadMedia } from '#/common/uploads/media'
import { uploadQueue } from '#/common/uploads/upload-queue'
import type { UploadTask } from '#/common/uploads/upload-task'
import { enterFullscreen } from '#/widgets/media/viewing/enter-fullscreen'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'

interface MediaAction {
  name: string
  isDanger?: boolean
  perform: () => unknown
}

/**
 * What a tap on a medium of a form offers. The `changes` replace or delete it, which cannot be done
 * under a running upload: then it just opens.
 */
export async function showMediaActions(media: Media, ...changes: Omit<MediaAction, 'isDanger'>[]) {
  const task = media instanceof UploadMedia ? media.task : undefined
  if (task?.isBusy) return enterFullscreen(media)

  const actions: MediaAction[] = [{ name: '打开', perform: () => enterFullscreen(media) }]
  if (task && task.status !== 'success') {
    const isDanger = task.status === 'failed'
    const name = isDanger ? '重新上传' : '上传'
    actions.push({ name, isDanger, perform: () => upload(task) })
  }
  for (const change of changes) actions.push({ ...change, isDanger: true })

  const action = await showBottomChoices(actions, ({ name, isDanger }) => (
    <span className={isDanger ? 'text-danger' : ''}>{name}</span>
  ))
  action?.perform()
}

/** Its save may have had no answer: a second one would store the photo twice. */
async function upload(task: UploadTask) {
  const { error } = task
  if (error instanceof UnsureError && !(await sendings.mayRepeat(error.sending))) return
  uploadQueue.upload(task)
}
