import type { Page } from '@playwright/test'
import { expect, openHome, requestsTo, test, toast } from '../support/app'
import { button } from '../support/find'

const rows = (page: Page) => button(page, /^\S+ (家政|单次|套餐) /)

async function openCatalogue(page: Page) {
  await openHome(page, '13800000004')
  await button(page, /^订单管理/).tap()
  await button(page, '添加').tap()
  await page.getByRole('menuitem', { name: '查看服务项目' }).tap()
  await expect(rows(page).first()).toContainText('月嫂')
}

test('a job that is switched off stays off when edited, and keeps its minutes', async ({
  page,
  service,
}) => {
  const employcode = 'E1027'
  await service.call('employ/employsave', { employcode, usemin: 246 }, 'U1004')
  const sent = requestsTo(page, 'employ/employsave')
  const onSale = page.getByRole('switch', { name: /^油烟机/ })
  await openCatalogue(page)
  await service.next({ path: 'employ/employsave', code: 0, msg: '系统繁忙' })
  await onSale.tap()
  await expect(toast(page)).toHaveText('系统繁忙')
  await expect(onSale).toBeChecked()
  await onSale.tap()
  await expect(toast(page)).toHaveText('油烟机清洗已禁用')

  await button(page, /^油烟机清洗/).tap()
  await expect(button(page, '确 定')).toBeDisabled()
  await page.getByLabel('服务时长').tap()
  await page.getByLabel('项目名称').fill('油烟机拆洗')
  await button(page, '确 定').tap()
  await expect(button(page, /^油烟机拆洗.*4.1小时/)).toBeVisible()
  await expect(onSale).not.toBeChecked()
  expect(sent.at(-1)).toEqual({
    employcode,
    employname: '油烟机拆洗',
    type: 1,
    imgurl: 'jobs/sponge.svg',
    comment: '',
    unit: 1006,
    usemin: 246,
    minnum: 1,
    unitprice: 168,
    servicelist: [],
  })
})

test('a package needs the count of each part, and may have an icon of its own', async ({
  page,
}) => {
  const sent = requestsTo(page, 'employ/employsave')
  await openCatalogue(page)
  await button(page, '添加服务项目').tap()
  await button(page, /^类型/).tap()
  await page.getByRole('menuitem', { name: /^套餐服务/ }).tap()
  await page.getByLabel('项目名称').fill('过年套餐')
  await page.getByLabel('售价').fill('199.9')

  await button(page, /^项目图标/).tap()
  await button(page, '上传自定义图标').tap()
  const choosing = page.waitForEvent('filechooser')
  await page.getByText('从相册选').tap()
  const buffer = await (await page.request.get('/files/icons/bed.png')).body()
  await (await choosing).setFiles({ name: 'bed.png', mimeType: 'image/png', buffer })
  await button(page, '完成').tap()

  async function addParts(...names: string[]) {
    await button(page, /^套餐内容/).tap()
    for (const name of names) await button(page, name).tap()
    await button(page, /确定$/).tap()
  }
  const count = (name: string) => page.getByRole('textbox', { name })
  await addParts('擦玻璃', '冰箱清洗')
  await count('擦玻璃').fill('20')
  await count('冰箱清洗').fill('1')
  await button(page, '移除擦玻璃').tap()
  await addParts('擦玻璃')
  // Until the icon has been uploaded, that is what the save complains of.
  await expect(async () => {
    await button(page, '确 定').tap()
    await expect(toast(page)).toHaveText('请设置子项目【擦玻璃】的数量', { timeout: 1000 })
  }).toPass()
  await count('擦玻璃').fill('30')
  await button(page, '确 定').tap()

  await expect(rows(page).last()).toHaveText(/过年套餐.*199.9元/)
  expect(sent).toEqual([
    {
      employname: '过年套餐',
      type: 2,
      imgurl: expect.stringMatching(/\.jpg$/),
      unitprice: 199.9,
      servicelist: [
        { employcode: 'E1029', employnum: 1 },
        { employcode: 'E1024', employnum: 30 },
      ],
    },
  ])
})

test('rows are dragged into order, and go back when that fails', async ({ page, service }) => {
  const sent = requestsTo(page, 'employ/employsort')
  await openCatalogue(page)
  const session = await page.context().newCDPSession(page)

  async function middleOf(place: number) {
    const { x = 0, y = 0, height = 0 } = (await rows(page).nth(place).boundingBox()) ?? {}
    return { x: x + 40, y: y + height / 2 }
  }
  async function drag(from: number, to: number) {
    const [start, end] = [await middleOf(from), await middleOf(to)]
    await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [start] })
    await expect(page.locator('.z-1.shadow-lg')).toBeVisible()
    await session.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [end] })
    await expect.poll(async () => Math.abs((await middleOf(to)).y - end.y)).toBeGreaterThan(40)
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  }

  await drag(0, 2)
  await expect(toast(page)).toHaveText('排序成功')
  await expect(rows(page).nth(2)).toContainText('月嫂')

  await service.next({ path: 'employ/employsort', code: 0, msg: '系统繁忙' })
  await expect(async () => expect((await middleOf(0)).y).toBeLessThan(160)).toPass()
  await drag(3, 0)
  await expect(toast(page)).toHaveText('系统繁忙')
  await expect(rows(page).first()).toContainText('育婴师')
  expect(sent).toEqual([
    { employcode: 'E1001', sorttype: 0, sortemploycode: 'E1003' },
    { employcode: 'E1004', sorttype: 1, sortemploycode: 'E1002' },
  ])
})
