import type { Page } from '@playwright/test'
import { expect, openHome, pickPhoto, requestsTo, test, toast } from '../support/app'
import { busy, cleaner, lost } from '../support/common'
import { button, menuItem } from '../support/find'
import { boxOf, drag } from '../support/touch'

const rows = (page: Page) => button(page, /^\S+ (家政|单次|套餐) /)

async function openCatalogue(page: Page) {
  await openHome(page, cleaner)
  await button(page, /^订单管理/).tap()
  await button(page, '添加').tap()
  await menuItem(page, '查看服务项目').tap()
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
  await service.next({ path: 'employ/employsave', ...busy })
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

  await service.next({ path: 'employ/employsave', ...lost })
  await onSale.tap()
  await expect(toast(page)).toContainText('没有收到结果')
  await expect(onSale).toBeChecked()
})

test('a package needs the count of each part, and may have an icon of its own', async ({
  page,
}) => {
  const sent = requestsTo(page, 'employ/employsave')
  await openCatalogue(page)
  await button(page, '添加服务项目').tap()
  await button(page, /^类型/).tap()
  await menuItem(page, /^套餐服务/).tap()
  await page.getByLabel('项目名称').fill('过年套餐')
  await page.getByLabel('售价').fill('199.9')

  await button(page, /^项目图标/).tap()
  await button(page, '上传自定义图标').tap()
  await pickPhoto(page)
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

test('two people change one package, and both changes stay', async ({ page, service }) => {
  const call = (path: string, data = {}) => service.call(path, data, 'U1004')
  const jobs: Record<string, string>[] = (await call('employ/employlist')).list
  const employcode = jobs.find(job => job.employname === '厨卫焕新套餐')?.employcode
  const parts = async () => (await call('employ/employinfo', { employcode })).servicelist
  const [kitchen, bathroom] = await parts()
  await openCatalogue(page)
  await button(page, /^厨卫焕新套餐/).tap()
  await page.getByRole('textbox', { name: '厨房深度清洁' }).fill('2')
  const servicelist = [kitchen, { ...bathroom, employnum: 3 }]
  await call('employ/employsave', { employcode, status: 0, servicelist })
  await button(page, '确 定').tap()
  await expect(page.getByRole('switch', { name: '厨卫焕新套餐' })).not.toBeChecked()
  expect(await parts()).toMatchObject([{ employnum: 2 }, { employnum: 3 }])
})

test('rows are dragged into order, and go back when that fails', async ({ page, service }) => {
  const sent = requestsTo(page, 'employ/employsort')
  await openCatalogue(page)
  const row = (place: number) => rows(page).nth(place)

  await drag(row(0), row(2))
  await expect(toast(page)).toHaveText('排序成功')
  await expect(rows(page).nth(2)).toContainText('月嫂')

  await service.next({ path: 'employ/employsort', ...busy })
  await expect(async () => expect((await boxOf(row(0))).y).toBeLessThan(160)).toPass()
  await drag(row(3), row(0))
  await expect(toast(page)).toHaveText('系统繁忙')
  await expect(rows(page).first()).toContainText('育婴师')
  expect(sent).toEqual([
    { employcode: 'E1001', sorttype: 0, sortemploycode: 'E1003' },
    { employcode: 'E1004', sorttype: 1, sortemploycode: 'E1002' },
  ])
})
