import openSqlite from '@sqlite.org/sqlite-wasm'
import { downloadPicture, type Picture, storeName } from './download-picture'
import { PictureIndex } from './picture-index'

const mostStored = Number(import.meta.env.VITE_PICTURE_CACHE_MB) * 1_000_000

export interface PictureStore {
  /** Takes each picture in use, and keeps it for later runs. */
  use: (picture: Picture) => void
  clear: () => Promise<void>
}

/** Gives nothing where storage is refused, or another page has it open. */
export function openPictureStore(): Promise<PictureStore | undefined> {
  return new Promise(resolve => {
    // Only one page at a time can open the files of the index.
    const closed = navigator.locks.request(storeName, { ifAvailable: true }, async lock => {
      if (!lock) return
      resolve(await open())
      await new Promise(() => {})
    })
    closed.catch(() => {}).then(() => resolve(undefined))
  })
}

async function open(): Promise<PictureStore> {
  const cache = await caches.open(storeName)
  const index = await openIndex()
  // The index would never throw out pictures that it does not know.
  if (index.wasEmpty) for (const request of await cache.keys()) await cache.delete(request)

  const waiting = new Map<string, Picture>()

  function use(picture: Picture) {
    // On a full phone nothing more is kept: the pictures come from the network.
    if (!waiting.size) setTimeout(() => write().catch(() => {}), 1000)
    waiting.set(picture.address, picture)
  }

  async function write() {
    const pictures = [...waiting.values()]
    waiting.clear()
    const outdated = index.use(pictures)
    for (const picture of pictures) if (picture.validUntil) await store(picture)
    await remove(index.shrink(mostStored))
    for (const address of outdated) {
      const picture = await downloadPicture(address, { cache: 'no-cache' }).catch(() => undefined)
      if (picture) use(picture)
    }
  }

  async function store({ address, blob }: Picture) {
    const put = () => cache.put(address, new Response(blob))
    await put().catch(async () => {
      // The phone is full, or the browser allows less than we do.
      await remove(index.shrink(index.size / 2))
      await put().catch(() => {})
    })
  }

  async function remove(addresses: string[]) {
    for (const address of addresses) await cache.delete(address)
  }

  async function clear() {
    waiting.clear()
    await remove(index.shrink(-1))
  }

  return { use, clear }
}

async function openIndex() {
  const sqlite = await openSqlite()
  const pool = await sqlite.installOpfsSAHPoolVfs({ preserveOnInitFailure: true })
  const openFile = () => new pool.OpfsSAHPoolDb('/pictures')
  const file = openFile()
  try {
    return new PictureIndex(file)
  } catch {
    // Damaged. With an empty one the stored pictures go, too.
    file.close()
    pool.unlink('/pictures')
    return new PictureIndex(openFile())
  }
}
