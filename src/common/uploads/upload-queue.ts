import { md5 } from 'js-md5'
import { ObjectExistsError, uploadObject } from '#/api/aliyun'
import { TransportError } from '#/api/client/api-exceptions'
import { commonApi } from '#/api/common-api'
import { format } from '#/base/dates/dates'
import { LimitedTaskScheduler } from '#/base/tasks/limited-task-scheduler'
import { nextTask } from '#/base/tasks/next-task'
import { compressMedia } from '#/common/pictures/compress-media'
import { authorized } from '#/common/session/failures'
import { isDebug } from '#/common/session/global'
import { profileUtils } from '#/common/session/profile-utils'
import type { UploadTask } from './upload-task'

/** The sign-in under which each was handed over: the next user must not send it as their own. */
const senders = new WeakMap<UploadTask, string | undefined>()

/** Whoever picked the file has signed out. */
export class SenderGoneError extends Error {}

function checkSender(task: UploadTask) {
  if (senders.get(task) !== profileUtils.profile.token) throw new SenderGoneError()
}

class UploadQueue extends LimitedTaskScheduler<string, UploadTask> {
  /** Also for a task that has failed. It tells nobody of a failure: the task's status does. */
  upload(task: UploadTask) {
    senders.set(task, profileUtils.profile.token)
    this.enqueue(task)
    // A token that has ended leads to the sign-in: no form can be saved without its photos.
    if (task.completion) void authorized(task.completion, { isQuiet: () => true })
  }

  protected async execute(task: UploadTask) {
    checkSender(task)
    task.storedPath ??= await store(task)
    checkSender(task)
    await task.register?.(task.storedPath)
    return task.storedPath
  }
}

/** Uploads all files of the app, one at a time, also once the screen that picked them has closed. */
export const uploadQueue = new UploadQueue()

async function store(task: UploadTask) {
  const { name } = task.file
  // Not in one go with the drawing of the cell that has just been added.
  await nextTask()
  const signature = await commonApi.ossSignature()
  task.serverKey ??= makeServerKey(name, signature.dir)
  const { serverKey } = task
  const content = await compressMedia(task.file, name, task.quality)
  const file = new File([content], name, { type: content.type })
  try {
    await uploadObject({
      file,
      serverKey,
      signature,
      onSendProgress: task.onUploadProgress,
      isDebug,
    })
  } catch (error) {
    if (error instanceof ObjectExistsError) {
      // The attempt that got no answer had arrived.
      if (task.mayBeStored) return serverKey
      // Under this key every further attempt would be refused too.
      task.serverKey = undefined
    }
    // An answered failure may leave a file of which the service was never told.
    task.mayBeStored = error instanceof TransportError && error.kind !== 'status'
    throw error
  }
  return serverKey
}

function makeServerKey(name: string, dir: string) {
  const now = new Date()
  const code = profileUtils.profile.company?.code ?? ''
  const random = crypto.getRandomValues(new Uint32Array(4)).join('')
  const digest = md5([name, code, format(now, 'yyyy-MM-dd HH:mm:ss'), random].join('-'))
  const extension = /\.[^.]*$/.exec(name)?.[0] ?? ''
  return [dir.replace(/\/$/, ''), 'company', code, format(now, 'yyyyMM'), digest + extension]
    .filter(Boolean)
    .join('/')
}
