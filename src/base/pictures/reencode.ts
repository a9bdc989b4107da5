import { nextTask } from '#/base/tasks/next-task'
import { type Reencoding, redraw } from './redraw'

let last: Promise<unknown> = Promise.resolve()

/**
 * The same picture upright, without the photo's metadata, and no larger than needed. One at a time,
 * since several photos of a phone's camera can take all of its memory.
 */
export function reencode(
  blob: Blob,
  type: Reencoding['type'],
  quality: number,
  { cover = { width: 1920, height: 1080 }, edit }: Partial<Pick<Reencoding, 'cover' | 'edit'>> = {},
): Promise<Blob> {
  const run = 'OffscreenCanvas' in globalThis ? runWorker : runInPage
  const reencoded = last.then(nextTask).then(() => run({ blob, type, quality, cover, edit }))
  last = reencoded.catch(() => {})
  return reencoded
}

async function runWorker(reencoding: Reencoding) {
  const worker = new Worker(new URL('./reencode-worker.ts', import.meta.url), { type: 'module' })
  try {
    return await new Promise<Blob>((resolve, reject) => {
      worker.onmessage = ({ data }) =>
        data instanceof Blob ? resolve(data) : reject(new Error(data))
      worker.onerror = ({ message }) => reject(new Error(message))
      worker.postMessage(reencoding)
    })
  } finally {
    worker.terminate()
  }
}

/** Before Safari 16.4 a worker cannot draw. */
async function runInPage(reencoding: Reencoding) {
  const canvas = document.createElement('canvas')
  await redraw(canvas.getContext('2d'), reencoding)
  const { type, quality } = reencoding
  const blob = await new Promise<Blob | null>(take => canvas.toBlob(take, type, quality / 100))
  // Safari frees a canvas late, and soon refuses new ones.
  canvas.width = 0
  if (!blob) throw new Error('The picture could not be encoded')
  return blob
}
