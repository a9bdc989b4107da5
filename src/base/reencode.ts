import type { Reencoding } from './reencode-worker'

let last: Promise<unknown> = Promise.resolve()

/**
 * The same picture upright, without the photo's metadata, and no larger than needed. One at a time,
 * since several photos of a phone's camera can take all of its memory.
 */
export function reencode(
  blob: Blob,
  type: Reencoding['type'],
  quality: number,
  { cover = { width: 1920, height: 1080 } } = {},
): Promise<Blob> {
  const reencoded = last.then(() => runWorker({ blob, type, quality, cover }))
  last = reencoded.catch(() => {})
  return reencoded
}

async function runWorker(reencoding: Reencoding) {
  const worker = new Worker(new URL('./reencode-worker.ts', import.meta.url), { type: 'module' })
  try {
    return await new Promise<Blob>((resolve, reject) => {
      worker.onmessage = ({ data }) => (data instanceof Blob ? resolve(data) : reject(data))
      worker.onerror = ({ message }) => reject(new Error(message))
      worker.postMessage(reencoding)
    })
  } finally {
    worker.terminate()
  }
}
