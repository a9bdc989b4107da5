import { wait } from '#/base/tasks/wait'
import { isNative } from '#/platform/platform'
import type { PictureAnswer, PictureOrder } from './picture-worker'

/** Pictures shown lately, the latest at the end: rows that come back have theirs at once. */
const shown = new Map<string, PictureAnswer>()
const mostShown = 32_000_000
let shownSize = 0

const waiting = new Map<number, { address: string; take: (source: string) => void }>()
let lastId = 0

/** Reads and downloads, so that the page stays free. Without it an `img` loads its picture itself. */
let worker: Worker | undefined
try {
  worker = new Worker(new URL('./picture-worker.ts', import.meta.url), { type: 'module' })
  worker.onmessage = ({ data }: MessageEvent<PictureAnswer>) => {
    const source = keep(data)
    waiting.get(data.id)?.take(source)
    waiting.delete(data.id)
  }
  worker.onerror = () => {
    worker = undefined
    for (const { address, take } of waiting.values()) take(address)
    waiting.clear()
  }
  if (isNative) downloadFor(worker)
} catch {}

function downloadFor(worker: Worker) {
  const { port1, port2 } = new MessageChannel()
  port1.onmessage = async ({ data: address, ports: [reply] }: MessageEvent<string>) => {
    const { downloadToDevice } = await import('#/platform/network/http-device')
    reply?.postMessage(await downloadToDevice(address).catch(() => undefined))
  }
  worker.postMessage(port2, [port2])
}

/** What an `img` needs for a picture that was shown lately. */
export function shownSource(address: string) {
  const picture = shown.get(address)
  if (!picture) return undefined
  shown.delete(address)
  shown.set(address, picture)
  return picture.source
}

/**
 * Hands over what an `img` needs to show a picture; whether there is one, the `img` will tell.
 * Gives a function that stops it.
 */
export function loadPicture(address: string, take: (source: string) => void, anew = false) {
  if (anew) drop(address)
  const known = shownSource(address)
  if (known || !worker) {
    take(known ?? address)
    return
  }
  const id = ++lastId
  waiting.set(id, { address, take })
  order({ id, address, anew })
  return () => {
    if (waiting.delete(id)) order({ id })
  }
}

function order(order: PictureOrder) {
  worker?.postMessage(order)
}

/** Forgets all pictures, also those that are kept for later runs. */
export function clearPictures() {
  for (const address of [...shown.keys()]) drop(address)
  order('clear')
}

/** In milliseconds. Whoever shares a picture can do nothing else until its bytes are here. */
const patience = 15_000

/** The bytes of a picture, or nothing when they cannot be had, or not in time. */
export const getNetworkImageData = (address: string) =>
  Promise.race([readBytes(address), wait(patience)])

async function readBytes(address: string) {
  const source = await new Promise<string>(resolve => loadPicture(address, resolve))
  try {
    const answer = await fetch(source)
    return answer.ok ? await answer.blob() : undefined
  } catch {
    return undefined
  }
}

function keep(picture: PictureAnswer) {
  // Several rows may have asked for the same one at the same time.
  const known = shown.get(picture.address)
  if (known) {
    URL.revokeObjectURL(picture.source)
    return known.source
  }
  if (!picture.size) return picture.source
  shown.set(picture.address, picture)
  shownSize += picture.size
  for (const address of shown.keys()) {
    if (shownSize <= mostShown || address === picture.address) break
    drop(address)
  }
  return picture.source
}

function drop(address: string) {
  const picture = shown.get(address)
  if (!picture) return
  shown.delete(address)
  shownSize -= picture.size
  URL.revokeObjectURL(picture.source)
}
