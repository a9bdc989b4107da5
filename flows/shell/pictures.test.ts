import type { Page } from '@playwright/test'
import { expect, openHome, test } from '../support/app'
import { openModule } from '../support/common'

async function openAunties(page: Page) {
  await openModule(page, '阿姨')
  await expect(page.getByRole('article').first()).toBeInViewport({ ratio: 1 })
}

test('photos seen before are shown after a restart without the network', async ({
  page,
  context,
}) => {
  await openHome(page)
  await openAunties(page)
  const stored = () =>
    page.evaluate(async () => (await (await caches.open('pictures')).keys()).length)
  await expect.poll(stored).toBeGreaterThan(5)

  await context.route('**/files/**', route => route.abort())
  await page.reload()
  await openAunties(page)
  const photo = page.getByRole('article').first().locator('img')
  await expect
    .poll(() => photo.evaluate((photo: HTMLImageElement) => photo.naturalWidth))
    .toBeGreaterThan(0)
})
