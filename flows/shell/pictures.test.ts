import type { Page } from '@playwright/test'
import { expect, openHome, test } from '../support/app'
import { openModule } from '../support/common'

async function openAunties(page: Page) {
  await openModule(page, '阿姨')
  await expect(page.getByRole('article').first()).toBeInViewport({ ratio: 1 })
}

const stored = (page: Page) =>
  page.evaluate(async () => (await (await caches.open('pictures')).keys()).length)

test('photos seen before are shown after a restart without the network', async ({
  page,
  context,
}) => {
  await openHome(page)
  await openAunties(page)
  await expect.poll(() => stored(page)).toBeGreaterThan(5)

  await context.route('**/files/**', route => route.abort())
  await page.reload()
  await openAunties(page)
  const photo = page.getByRole('article').first().locator('img')
  await expect
    .poll(() => photo.evaluate((photo: HTMLImageElement) => photo.naturalWidth))
    .toBeGreaterThan(0)
})

test('a damaged index is replaced, and photos are stored again', async ({ page }) => {
  await openHome(page)
  await openAunties(page)
  await expect.poll(() => stored(page)).toBeGreaterThan(5)

  // Without the app, which has the files open.
  await page.goto('/html/service.html')
  await page.evaluate(async () => {
    await caches.delete('pictures')
    const root = await navigator.storage.getDirectory()
    const pool = await root.getDirectoryHandle('.opfs-sahpool')
    const files = await pool.getDirectoryHandle('.opaque')
    for await (const file of files.values()) {
      if (!(file instanceof FileSystemFileHandle)) continue
      const writable = await file.createWritable({ keepExistingData: true })
      // Behind the name of the file, and what tells that it is a database.
      await writable.write({ type: 'write', position: 4096 + 100, data: 'damaged' })
      await writable.close()
    }
  })
  await page.goto('/')
  await openAunties(page)
  await expect.poll(() => stored(page)).toBeGreaterThan(5)
})
