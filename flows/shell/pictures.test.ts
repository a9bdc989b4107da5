/*
 * Checks that photos are kept in a browser cache named "pictures", survive a restart, go when
 * another user signs in, and are stored again after the index files were damaged. The tests read
 * that cache from inside the page and poll it, because storing goes on after the photos are on the
 * screen. Each one first waits for more than five addresses, so that there is something to show,
 * lose or replace.
 */
import type { Page } from '@playwright/test'
import { expect, openHome, signIn, test } from '../support/app'
import { openModule } from '../support/common'

async function openAunties(page: Page) {
  await openModule(page, '阿姨')
  await expect(page.getByRole('article').first()).toBeInViewport({ ratio: 1 })
}

const addresses = (page: Page) =>
  page.evaluate(async () => (await (await caches.open('pictures')).keys()).map(({ url }) => url))

const stored = async (page: Page) => (await addresses(page)).length

test('photos seen before are shown after a restart without the network', async ({
  page,
  context,
}) => {
  await openHome(page)
  await openAunties(page)
  await expect.poll(() => stored(page)).toBeGreaterThan(5)

  // The abort is in place before the reload, so the photo can't come over the network afterwards.
  // A width above 0 means that the image was really decoded, not just that its element exists.
  await context.route('**/files/**', route => route.abort())
  await page.reload()
  await openAunties(page)
  const photo = page.getByRole('article').first().locator('img')
  await expect
    .poll(() => photo.evaluate((photo: HTMLImageElement) => photo.naturalWidth))
    .toBeGreaterThan(0)
})

test('photos that one user has seen are not kept for another', async ({ page, service }) => {
  await openHome(page)
  await openAunties(page)
  await expect.poll(() => stored(page)).toBeGreaterThan(5)
  const photo = (await addresses(page)).find(address => address.includes('/female/'))
  // Without this check an undefined address would let the last expectation pass with nothing
  // tested.
  expect(photo).toBeDefined()

  await service.next({ path: 'user/info', code: 401, msg: '登录已失效' })
  await page.reload()
  await signIn(page, '13800000003')
  await expect.poll(() => addresses(page)).not.toContain(photo)
})

// Where the database has them: behind what tells that it is one, and on the next page.
for (const [damaged, place] of [
  ['tables', 100],
  ['rows', 8192],
] as const) {
  test(`an index with damaged ${damaged} is replaced, and photos are stored again`, async ({
    page,
  }) => {
    await openHome(page)
    await openAunties(page)
    await expect.poll(() => stored(page)).toBeGreaterThan(5)

    // Without the app, which has the files open.
    await page.goto('/html/service.html')
    await page.evaluate(async place => {
      // Emptying the cache as well makes the later count start from nothing, so that more than
      // five proves new storing.
      await caches.delete('pictures')
      const root = await navigator.storage.getDirectory()
      const pool = await root.getDirectoryHandle('.opfs-sahpool')
      const files = await pool.getDirectoryHandle('.opaque')
      for await (const file of files.values()) {
        if (!(file instanceof FileSystemFileHandle)) continue
        // Without the existing data the file would start out empty. The write then lands at 4196
        // for the tables and at 12288 for the rows.
        const writable = await file.createWritable({ keepExistingData: true })
        // Behind the name of the file.
        await writable.write({ type: 'write', position: 4096 + place, data: 'damaged' })
        await writable.close()
      }
    }, place)
    await page.goto('/')
    await openAunties(page)
    await expect.poll(() => stored(page)).toBeGreaterThan(5)
  })
}
