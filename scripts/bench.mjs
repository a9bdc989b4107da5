// Measures the built app on a slow phone against the limits that it has to keep.
import { build, preview } from 'vite'
import { measureAuntieEditor } from './bench/auntie-editor.mjs'
import { openPhone } from './bench/browser.mjs'
import { measureList } from './bench/list.mjs'
import { measureOpening } from './bench/open-screen.mjs'
import { measureOrderForm } from './bench/order-form.mjs'
import { measurePhotos } from './bench/photos.mjs'
import { measurePoster } from './bench/poster.mjs'
import { measureRequest } from './bench/request.mjs'
import { measureSchedule } from './bench/schedule.mjs'
import { measureStart } from './bench/start.mjs'
import { measureWaiting } from './bench/waiting.mjs'

// Has to finish before the first preview, which serves what it wrote.
await build({ logLevel: 'warn' })
const server = await preview({ preview: { port: 5490 }, logLevel: 'warn' })
const address = server.resolvedUrls.local[0]
/**
 * The gallery is built into a folder of its own, so emptying it leaves the app that the first
 * server is serving untouched.
 */
const outDir = 'node_modules/.cache/gallery'
const rolldownOptions = { input: 'gallery/index.html' }
await build({ logLevel: 'error', build: { outDir, emptyOutDir: true, rolldownOptions } })
const components = await preview({ build: { outDir }, preview: { port: 5493 }, logLevel: 'warn' })
/**
 * The page keeps its folder `gallery/` in the build, so that is added to the root address.
 */
const gallery = `${components.resolvedUrls.local[0]}gallery/`

const phone = await openPhone()

/**
 * Each `await` ends before the next measurement starts, so they do not compete for the processor
 * and distort one another.
 */
const rows = [
  ...(await measureStart(phone, address)),
  ...(await measureOpening(phone, address)),
  ...(await measureList(phone, gallery)),
  ...(await measurePhotos(phone, gallery)),
  ...(await measureAuntieEditor(phone, address)),
  ...(await measureOrderForm(phone, address)),
  ...(await measurePoster(phone, address)),
  ...(await measureSchedule(phone, address)),
  ...(await measureRequest(phone)),
  ...(await measureWaiting(phone, address)),
]

await phone.close()
await server.close()
await components.close()

console.table(
  rows.map(({ what, value, limit }) => ({
    what,
    value: Number(value.toFixed(2)),
    'at most': limit,
    '': value <= limit ? '' : 'too much',
  })),
)
// A value equal to its limit passes. The unrounded value is compared, here and in the table:
// 32.004 against 32 prints as 32 and still fails with exit code 1.
process.exit(rows.some(({ value, limit }) => value > limit) ? 1 : 0)
