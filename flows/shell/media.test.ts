import { readFile } from 'node:fs/promises'
import type { Locator, Page } from '@playwright/test'
import { build, preview } from 'vite'
import { test as base, expect, holdBack, pickPhoto, toast } from '../support/app'
import { fingers } from '../support/touch'

/** On the page of components, which has a form with every kind of uploader. */
const test = base.extend({
  address: [
    async ({ browserName: _ }, use, { workerIndex }) => {
      const outDir = `node_modules/.cache/gallery-${workerIndex}`
      const rolldownOptions = { input: 'gallery/index.html' }
      await build({ logLevel: 'error', build: { outDir, emptyOutDir: true, rolldownOptions } })
      const server = await preview({
        build: { outDir },
        preview: { strictPort: false },
        logLevel: 'warn',
      })
      await use(server.resolvedUrls?.local[0] ?? '')
      await server.close()
    },
    { scope: 'worker', timeout: 120_000 },
  ],
})

// One worker, and so one build.
test.describe.configure({ mode: 'default' })
test.beforeEach(({ page }) => page.goto('/gallery/#上传'))

/** As a phone that is held upright stores it: lying, with a note to turn it right. Red is then on top. */
async function photo(page: Page) {
  const encoded = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 200 })
    const context = canvas.getContext('2d')
    for (const [index, fillStyle] of ['red', 'blue'].entries()) {
      if (context) Object.assign(context, { fillStyle }).fillRect(index * 200, 0, 200, 200)
    }
    return canvas.toDataURL('image/jpeg').replace(/^.*,/, '')
  })
  const start = 'ffd8ffe100224578696600004d4d002a00000008000101120003000000010006000000000000'
  const buffer = Buffer.concat([
    Buffer.from(start, 'hex'),
    Buffer.from(encoded, 'base64').subarray(2),
  ])
  return { name: 'photo.jpg', mimeType: 'image/jpeg', buffer }
}

type Picked = { name: string; mimeType: string; buffer: Buffer }

async function pick(opener: Locator, ...files: Picked[]) {
  await opener.tap()
  await pickPhoto(opener.page(), files)
}

/** Fills, from now on, with the key of each form that is sent to the store. */
async function sentKeys(page: Page) {
  const keys: string[] = []
  await page.exposeFunction('onKey', (key: string) => keys.push(key))
  await page.evaluate(`{
    const { send } = XMLHttpRequest.prototype
    XMLHttpRequest.prototype.send = function (body) {
      if (body instanceof FormData) onKey(body.get('key'))
      send.call(this, body)
    }
  }`)
  return keys
}

/** Width, height and the colour at the top left of what the store has. */
function stored(page: Page, key?: string) {
  return page.evaluate(async key => {
    const picture = await createImageBitmap(await (await fetch(`/files/${key}`)).blob())
    const context = new OffscreenCanvas(9, 9).getContext('2d')
    context?.drawImage(picture, 0, 0)
    const [red = 0] = context?.getImageData(5, 5, 1, 1).data ?? []
    return [picture.width, picture.height, red > 128 ? 'red' : 'blue']
  }, key)
}

/** As on older iPhones, where a worker cannot hand over an error. */
const keepErrorsInWorkers = (page: Page) =>
  page.route(/worker/, async route => {
    const response = await route.fetch()
    const refuse = `const post = postMessage
      postMessage = data => { if (data instanceof Error) throw data; post(data) };`
    await route.fulfill({ response, body: refuse + (await response.text()) })
  })

const button = (page: Page, name: string) => page.getByRole('button', { name }).first()
const unfinished = (page: Page) => page.getByRole('img', { name: /上传/ })

test('an unreadable file leaves the others their way: a photo upright, an iPhone video as it is', async ({
  page,
}) => {
  await keepErrorsInWorkers(page)
  const keys = await sentKeys(page)
  const film = await readFile('service/files/videos/cleaning.mp4')
  await pick(
    button(page, '添加照片'),
    await photo(page),
    { name: 'broken.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('nonsense') },
    { name: 'IMG_1.MOV', mimeType: 'video/quicktime', buffer: film },
  )
  await expect(page.getByText('有1个文件无法读取, 未添加')).toBeVisible()
  await expect
    .poll(() => keys)
    .toEqual([expect.stringMatching(/jpg$/), expect.stringMatching(/mp4$/)])
  await expect(unfinished(page)).toHaveCount(0)
  expect(await stored(page, keys[0])).toEqual([200, 400, 'red'])
  expect(await (await page.request.get(`/files/${keys[1]}`)).body()).toEqual(film)
})

for (const [what, badLuck] of Object.entries({
  'the network drops halfway': { drop: true },
  'the store kept the file, but its answer was lost': { drop: true, kept: true },
})) {
  test(`${what}: the save waits, and a second attempt ends well`, async ({ page, service }) => {
    const keys = await sentKeys(page)
    await service.next({ path: 'store', ...badLuck })
    await pick(button(page, '添加照片'), await photo(page))
    await expect(page.getByRole('img', { name: '上传失败' })).toBeVisible()
    await button(page, '保存').tap()
    await expect(toast(page)).toHaveText('第1张图片上传失败')

    await button(page, '图片').tap()
    await page.getByText('重新上传').tap()
    await expect(unfinished(page)).toHaveCount(0)
    await button(page, '保存').tap()
    await expect(toast(page)).toHaveText('保存成功')
    expect(keys).toEqual([keys[0], keys[0]])
  })
}

test('what is uploaded is the photo as it was edited, and the form waits for it', async ({
  page,
}) => {
  await expect(button(page, '保存')).toBeDisabled()
  const keys = await sentKeys(page)
  const release = await holdBack(page, '**/store/**')
  await pick(button(page, 'Logo'), await photo(page))
  await expect(button(page, '完成')).toBeEnabled()
  await button(page, '向右旋转').tap()
  await button(page, '完成').tap()
  await expect(page.getByRole('img', { name: '正在上传' })).toBeVisible()
  await button(page, '保存').tap()
  await expect(toast(page)).toHaveText('图片正在上传')
  release()
  await expect(unfinished(page)).toHaveCount(0)
  expect(await stored(page, keys[0])).toEqual([200, 200, 'blue'])
})

test('a photo that a long press drops on the cell that adds goes last', async ({ page }) => {
  const grid = page.getByText('长按排序').locator('..')
  const cells = grid.getByRole('button', { name: /^(图片|视频)$/ })
  const middle = async (cell: Locator) => {
    const { x = 0, y = 0 } = (await cell.boundingBox()) ?? {}
    return { x: x + 40, y: y + 40 }
  }
  await grid.scrollIntoViewIfNeeded()
  const [from, to] = [await middle(cells.nth(2)), await middle(grid.getByLabel('添加照片'))]
  const touch = await fingers(page)
  await touch('touchStart', from)
  await expect(grid.locator('.drop-shadow-lg')).toBeVisible()
  await touch('touchMove', to)
  await expect.poll(async () => (await middle(cells.nth(3))).y).toBe(from.y)
  await touch('touchEnd')
  await expect(cells.last()).toHaveAccessibleName('视频')
  await expect(page.getByRole('menu')).toBeHidden()
})
