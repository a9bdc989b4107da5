import { readFile } from 'node:fs/promises'
import type { Locator, Page } from '@playwright/test'
import jsQR from 'jsqr'
import { expect, openFeature, test, toast } from '../support/app'
import { button, menuItem } from '../support/find'
import { boxOf, fingers } from '../support/touch'

async function openDesigner(page: Page, mobile?: string) {
  await openFeature(page, '宣传海报', mobile)
  await button(page, '深度保洁').tap()
  await expect(button(page, '我的二维码')).toBeVisible()
}

/** The middle and the size of an item, to half a point. */
const isAt = (item: Locator, box: Partial<Awaited<ReturnType<typeof boxOf>>>) =>
  expect
    .poll(() => boxOf(item))
    .toMatchObject(
      Object.fromEntries(
        Object.entries(box).map(([key, value]) => [key, expect.closeTo(value, 0)]),
      ),
    )

async function act(item: Locator, action: string) {
  const touch = await fingers(item.page())
  const entry = menuItem(item.page(), action)
  await touch('touchStart', await boxOf(item))
  await expect(entry).toBeVisible()
  await touch('touchEnd')
  await entry.tap()
  await expect(entry).toBeHidden()
}

async function pixelsOf(page: Page, png: Buffer) {
  const { width, height, bytes } = await page.evaluate(async base64 => {
    const picture = await createImageBitmap(
      await (await fetch(`data:image/png;base64,${base64}`)).blob(),
    )
    const { width, height } = picture
    const drawing = new OffscreenCanvas(width, height).getContext('2d')
    drawing?.drawImage(picture, 0, 0)
    return {
      width,
      height,
      bytes: new Uint8Array(drawing?.getImageData(0, 0, width, height).data ?? []),
    }
  }, png.toString('base64'))
  return { width, height, data: new Uint8ClampedArray(bytes) }
}

test('a poster is composed, edited, saved with a code that scans, and shared', async ({
  page,
  service,
}) => {
  await service.call('user/updateinfo', { qrcode: '' })
  await openDesigner(page, '13800000002')

  await button(page, '添加文字').tap()
  await button(page, '确定').tap()
  await expect(toast(page)).toHaveText('请输入文字内容')
  await page.getByPlaceholder('请输入文字内容').fill('新客立减')
  await button(page, '确定').tap()
  await act(button(page, '新客立减'), '编辑')
  await page.getByPlaceholder('请输入文字内容').fill('■')
  await button(page, '#e91e63').tap()
  await page.getByRole('slider', { name: '大小：' }).fill('2')
  await button(page, '确定').tap()
  await expect(button(page, '新客立减')).toBeHidden()
  const mark = await boxOf(button(page, '■'))
  const poster = (await page.getByAltText('海报背景').boundingBox()) ?? mark

  await button(page, '分享').tap()
  const saving = page.waitForEvent('download')
  await button(page, '保存到本地').tap()
  const { data, width, height } = await pixelsOf(page, await readFile(await (await saving).path()))
  expect([width, height]).toEqual([3 * poster.width, 3 * poster.height])
  expect(jsQR(data, width, height)?.data).toBe(`${service.address}webapp/#/home/C1001/U1002`)
  const at = 4 * (Math.round(3 * (mark.y - poster.y)) * width + Math.round(3 * (mark.x - poster.x)))
  expect([...data.slice(at, at + 3)]).toEqual([0xe9, 0x1e, 0x63])

  await button(page, '分享').tap()
  await button(page, '微信朋友圈').tap()
  await button(page, '拒绝').tap()
  await expect(toast(page)).toHaveText('分享失败, 请使用其他方式分享!')
  await button(page, '微信好友').tap()
  await button(page, '接受').tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(button(page, '■')).toBeVisible()
})

test('an item stays under the fingers, and is let go by a cancelled touch', async ({ page }) => {
  await openDesigner(page)
  const code = button(page, '我的二维码')
  const start = await boxOf(code)
  const touch = await fingers(page)

  await touch('touchStart', start)
  await touch('touchMove', { x: 180, y: 300 })
  await isAt(code, { x: 180, y: 300 })
  await expect(page.getByText('长按元素更多操作')).toBeVisible()

  // The second finger comes down beside it. Twice as far apart, and an eighth of a turn.
  await touch('touchStart', { x: 180, y: 300 }, { x: 250, y: 300 })
  const reach = 70 * Math.SQRT1_2
  await touch('touchMove', { x: 215 - reach, y: 300 - reach }, { x: 215 + reach, y: 300 + reach })
  await isAt(code, { x: 180, y: 300, width: 2 * Math.SQRT2 * start.width })

  await touch('touchCancel')
  await expect(button(page, '添加文字')).toBeVisible()
  await page.mouse.dblclick(180, 300)
  await isAt(code, { x: 180, y: 300, width: start.width })

  await page.mouse.down()
  await page.mouse.move(100, 200)
  await page.mouse.up()
  await isAt(code, { x: 100, y: 200 })
  await code.click({ button: 'right' })
  await expect(page.getByRole('menuitem')).toHaveText(['移至顶层', '删除', '取消'])
})

test('the keyboard moves nothing, and what was deleted comes back only when asked for', async ({
  page,
}) => {
  await openDesigner(page)
  const items = page.locator('[data-movable]')
  const [background, name] = [
    page.getByAltText('海报背景'),
    items.filter({ hasText: '13800000001' }),
  ]
  const before = [await boxOf(background), await boxOf(name)]

  await act(name, '编辑')
  await page.setViewportSize({ width: 375, height: 380 })
  await expect(button(page, '确定')).toBeInViewport()
  expect([await boxOf(background), await boxOf(name)]).toEqual(before)
  await button(page, '取消').tap()
  await page.setViewportSize({ width: 375, height: 667 })

  for (const left of [2, 1, 0]) {
    await act(items.first(), '删除')
    await expect(items).toHaveCount(left)
  }
  await button(page, '姓名/电话').tap()
  await button(page, '姓名/电话').tap({ force: true })
  await expect(items).toHaveText([/13800000001/, '渝中总店'])
})

test('a background that fails is loaded again', async ({ page, context }) => {
  await context.route('**/files/posters/*', route => route.abort())
  await openFeature(page, '宣传海报')
  await button(page, '春节').tap()
  await expect(page.getByText('宣传海报图片加载失败!')).toBeVisible()
  await button(page, '分享').tap()
  await button(page, '保存到本地').tap()
  await expect(toast(page)).toHaveText('海报尚未生成, 请稍后重试!')
  await button(page, '取消').tap()
  await context.unrouteAll()
  await button(page, '重新加载海报').tap()
  await expect(button(page, '我的二维码')).toBeVisible()
})

test('a poster that the album refuses says so, and can be saved again', async ({ page }) => {
  await openDesigner(page)
  await page.evaluate(() => {
    const { click } = HTMLAnchorElement.prototype
    HTMLAnchorElement.prototype.click = () => {
      HTMLAnchorElement.prototype.click = click
      throw new Error('refused')
    }
  })
  await button(page, '分享').tap()
  for (const outcome of [/^保存失败/, /^已保存至相册/]) {
    await button(page, '保存到本地').tap()
    await expect(toast(page)).toHaveText(outcome)
  }
})
