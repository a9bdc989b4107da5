import { expect, openFeature, openHome, requestsTo, test, toast } from '../support/app'
import { busy } from '../support/common'
import { fieldWith } from '../support/find'
import { pullDown } from '../support/touch'
import { comesToRest, feature, take } from '../support/way'

test('a renamed store has its new name everywhere, and nothing else of it has changed', async ({
  page,
  service,
}) => {
  const before = await service.call('company/storeinfo', { id: 101 })
  await openFeature(page, '门店设置')
  await page.getByRole('button', { name: /渝中总店.*使用帐号数/ }).tap()
  const save = page.getByRole('button', { name: '保 存' })
  await expect(save).toBeDisabled()

  await fieldWith(page, '门店名称').fill('')
  await save.tap()
  await expect(toast(page)).toHaveText('请输入门店名称')

  await fieldWith(page, '门店名称').fill('解放碑总店')
  await service.next({ path: 'company/storeupdateinfo', ...busy })
  await save.tap()
  await expect(toast(page)).toHaveText('系统繁忙')

  const lists = requestsTo(page, 'company/storelist')
  await save.tap()
  await expect(page.getByRole('button', { name: /解放碑总店.*使用帐号数/ })).toBeVisible()
  await page.goBack()
  await page.goBack()
  await expect(page.getByRole('heading', { name: '解放碑总店' }).first()).toBeVisible()
  expect(lists).toHaveLength(1)
  expect(await service.call('company/storeinfo', { id: 101 })).toEqual({
    ...before,
    storename: '解放碑总店',
  })
})

test('a store that could not be loaded cannot be saved, until it has been', async ({
  page,
  service,
}) => {
  await openFeature(page, '门店设置')
  await service.next({ path: 'company/storeinfo', ...busy })
  await page.getByRole('button', { name: /江北分店/ }).tap()
  await expect(page.getByText('数据加载失败')).toBeVisible()
  await expect(page.getByRole('button', { name: '保 存' })).toBeHidden()
  await page.getByRole('button', { name: '请重试' }).tap()
  await expect(fieldWith(page, '门店名称')).toHaveValue('江北分店')
  await expect(page.getByText('抬头')).toBeHidden()
})

test('a new store is in the list and in the switcher at once', async ({ page }) => {
  await openFeature(page, '门店设置')
  await page.getByRole('button', { name: '添加 门店' }).tap()
  await fieldWith(page, '门店名称').fill('沙坪坝分店')
  await fieldWith(page, '客服电话').fill('023-65300000')
  await page.getByRole('button', { name: '添 加' }).tap()
  await expect(toast(page)).toHaveText('请选择门店地址')
  await page.getByRole('button', { name: '小区/大厦/街道' }).tap()
  await page.getByRole('searchbox').fill('三峡广场')
  await page.getByRole('searchbox').press('Enter')
  await page.getByRole('button', { name: '三峡广场' }).tap()
  await fieldWith(page, '楼号/门牌号').fill('2号楼')
  await page.getByRole('button', { name: '添 加' }).tap()
  await expect(page.getByText('共4家门店')).toBeVisible()
  await expect(page.getByRole('button', { name: /沙坪坝分店.*三峡广场2号楼/ })).toBeVisible()
  await page.goBack()
  await page.getByRole('button', { name: '渝中总店' }).last().tap()
  await expect(page.getByRole('menuitemradio', { name: '沙坪坝分店' })).toBeVisible()
})

const choices = {
  member: [...feature('员工设置'), '添加 员工', /^所属门店/],
  account: [...feature('公司设置'), '设置资金帐户和收款二维码', '添加其他资金帐户', /^适用门店/],
}

for (const [name, way] of Object.entries(choices)) {
  test(`a store that a colleague has just opened can be chosen for a new ${name}`, async ({
    page,
    service,
  }) => {
    await openHome(page)
    await take(page, ...way.slice(0, -2))
    await comesToRest(page)
    await service.call('company/storeadd', { storename: '沙坪坝分店' }, 'U1001')
    await pullDown(page)
    await take(page, ...way.slice(-2))
    await expect(page.getByText('沙坪坝分店')).toBeVisible()
  })
}
