import openSqlite from '@sqlite.org/sqlite-wasm'
import { downloadPicture, type Picture, storeName } from './download-picture'
import { PictureIndex } from './picture-index'

const mostStored = Number(import.meta.env.VITE_PICTURE_CACHE_MB) * 1_000_000

/** Gives a function that takes each picture in use, and keeps it for later runs. */
export function openPictureStore(): Promise<(picture: Picture) => void> {
  return new Promise((resolve, reject) => {
    // Only one page at a time can open the files of the index.
    const closed = navigator.locks.request(storeName, { ifAvailable: true }, async lock => {
      if (!lock) throw new Error('another page has it open')
      resolve(await open())
      await new Promise(() => {})
    })
    closed.catch(reject)
  })
}

async function open() {
  const cache = await caches.open(storeName)
  const index = await openIndex()
  // The index would never throw out pictures that it does not know.
  if (!index.size) for (const request of await cache.keys()) await cache.delete(request)

  const waiting = new Map<string, Picture>()

  function use(picture: Picture) {
    if (!waiting.size) setTimeout(write, 1000)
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

  return use
}

async function openIndex() {
  const sqlite = await openSqlite()
  const pool = await sqlite.installOpfsSAHPoolVfs({ preserveOnInitFailure: true })
  return new PictureIndex(new pool.OpfsSAHPoolDb('/pictures'))
}
