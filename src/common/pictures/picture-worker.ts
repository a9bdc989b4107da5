import { atMost } from '#/base/tasks/at-most'
import { nextTask } from '#/base/tasks/next-task'
import { wait } from '#/base/tasks/wait'
import { downloadPicture, downloadThrough, type Picture, storeName } from './download-picture'
import type { PictureStore } from './picture-store'

export interface PictureRequest {
  id: number
  /** Absent when the picture is no longer needed. */
  address?: string
  /** Asks the network, whatever is stored. */
  anew?: boolean
}

/** "clear" forgets all that is stored. */
export type PictureOrder = PictureRequest | 'clear'

export interface PictureAnswer {
  id: number
  address: string
  /** For an `img`. The address itself where the bytes cannot be had: the `img` may know better. */
  source: string
  size: number
}

const running = new Map<number, AbortController>()

addEventListener('message', ({ data }: MessageEvent<PictureOrder | MessagePort>) => {
  if (data === 'clear') void clear()
  else if (data instanceof MessagePort) downloadThrough(data)
  else if (data.address) void answer(data.id, data.address, data.anew)
  else running.get(data.id)?.abort()
})

async function answer(id: number, address: string, anew = false) {
  const controller = new AbortController()
  running.set(id, controller)
  const { signal } = controller
  const picture =
    (anew ? undefined : await Promise.race([readStored(address), late()])) ??
    (await download(address, { signal, cache: anew ? 'reload' : 'default' }))
  running.delete(id)
  if (signal.aborted) return
  const source = picture ? URL.createObjectURL(picture.blob) : address
  postMessage({ id, address, source, size: picture?.blob.size ?? 0 } satisfies PictureAnswer)
  if (picture) void keep(picture)
}

/** Storage can be refused or missing; then nothing is stored. */
async function readStored(address: string): Promise<Picture | undefined> {
  try {
    const answer = await caches.match(address, { cacheName: storeName })
    return answer && { address, blob: await answer.blob() }
  } catch {
    return undefined
  }
}

/** Storage that does not answer holds no picture back. */
const late = () => wait(1000)

/** Hosts whose pictures may be shown, but not read. */
const unreadable = new Set<string>()

/** On a slow line two faces soon are worth more than ten at the end. */
const inTurn = atMost(2, { silent: 2500, longest: 10_000 })

const download = (address: string, options: RequestInit) =>
  inTurn(async onComing => {
    // Pictures are given up many at once: none of them is asked for as the one before it goes.
    await nextTask()
    return downloadNow(address, options, onComing)
  })

async function downloadNow(address: string, options: RequestInit, onComing: () => void) {
  const [, , host = ''] = address.split('/')
  if (unreadable.has(host) || options.signal?.aborted) return undefined
  try {
    return await downloadPicture(address, options, onComing)
  } catch {
    if (options.signal?.aborted) return undefined
    // An answer without a permission shows that it was not the network that failed.
    fetch(address, { mode: 'no-cors' }).then(
      () => unreadable.add(host),
      () => {},
    )
    return undefined
  }
}

let store: Promise<PictureStore | undefined> | undefined

/** Nothing where another page has it open, or storage is refused. */
function openStore() {
  store ??= import('./picture-store').then(
    ({ openPictureStore }) => openPictureStore(),
    () => undefined,
  )
  return store
}

/** Keeps a picture for later runs. The store opens after the first pictures are shown. */
async function keep(picture: Picture) {
  if (!store) await wait(1000)
  const opened = await openStore()
  opened?.use(picture)
}

async function clear() {
  const opened = await openStore()
  if (opened) await opened.clear()
  else await caches.delete(storeName).catch(() => {})
}
