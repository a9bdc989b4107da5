import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { longestTask } from './browser.mjs'

/** Nine photos of 12 megapixels, from the moment they are picked until all are uploaded. */
export async function measurePhotos(phone, gallery) {
  const page = await phone.newPage()
  await page.goto(`${gallery}#${encodeURIComponent('上传')}`)
  // As files: bytes would be handed to the page as text, which is a long task of its own.
  const folder = await mkdtemp(join(tmpdir(), 'photos-'))
  // On a page of its own, whose garbage is not the app's.
  const studio = await phone.newPage()
  const photo = Buffer.from(await studio.evaluate(drawPhoto), 'base64')
  await studio.context().close()
  const files = Array.from({ length: 9 }, (_, index) => join(folder, `${index}.jpg`))
  await Promise.all(files.map(file => writeFile(file, photo)))

  await page.getByRole('button', { name: '添加照片' }).first().tap()
  const choosing = page.waitForEvent('filechooser')
  await page.getByText('从相册选').tap()
  const chooser = await choosing
  let stored = 0
  const task = await longestTask(page, async () => {
    const isLast = answer => answer.status() === 204 && ++stored === files.length
    await Promise.all([page.waitForResponse(isLast, { timeout: 120_000 }), chooser.setFiles(files)])
  })
  await page.context().close()
  await rm(folder, { recursive: true })
  return [{ what: 'longest task while nine photos are uploaded, ms', value: task, limit: 50 }]
}

/** Noise, so that it is as large as a real one. */
function drawPhoto() {
  const grain = new ImageData(crypto.getRandomValues(new Uint8ClampedArray(128 * 128 * 4)), 128)
  const tile = new OffscreenCanvas(128, 128)
  tile.getContext('2d').putImageData(grain, 0, 0)
  const canvas = Object.assign(document.createElement('canvas'), { width: 4000, height: 3000 })
  const context = canvas.getContext('2d')
  context.fillStyle = context.createPattern(tile, 'repeat')
  context.fillRect(0, 0, 4000, 3000)
  return canvas.toDataURL('image/jpeg', 0.7).split(',')[1]
}
