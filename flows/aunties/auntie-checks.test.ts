import { expect, openFeature, requestsTo, test, toast } from '../support/app'
import { clipboard } from '../support/common'
import { tab } from '../support/find'

test.use({ permissions: ['clipboard-read', 'clipboard-write'] })

test('a credit enquiry that fails halfway says nothing, and can be repeated', async ({
  page,
  service,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const { list } = await service.call('auntie/auntielist', { auntiestatus: '-1' })
  const { username } = list.find(({ cardid }: { cardid: string }) => cardid.endsWith('X'))
  const courts = requestsTo(page, 'credit/court')
  await openFeature(page, '信用查询')
  await service.next({ path: 'credit/court', code: 0, msg: '查询失败' })
  await button('请选择阿姨').tap()
  await page.getByRole('searchbox').fill(username)
  await page.getByRole('article').filter({ hasText: username }).first().tap()
  await expect(toast(page)).toHaveText('查询失败')
  await expect(page.getByText('未查询，请点击查询')).toHaveCount(2)

  // The courts are no quicker than that.
  await service.next({ path: 'credit/court', delay: 4000 })
  await button('开始查询').tap()
  await expect(page.getByText('案号2：')).toBeVisible({ timeout: 30_000 })

  await service.next({ path: 'credit/checkcard', data: { cardidstatus: 2, msg: '不一致' } })
  await button('重新查询').tap()
  await expect(page.getByText('不一致')).toHaveCount(2)
  await expect(page.getByText('案号1：')).toBeHidden()
  expect(courts.map(({ inquiretype }) => inquiretype)).toEqual([1, 0])
})

test('an exam is passed on by its link, and results are asked for when wanted', async ({
  page,
}) => {
  const results = requestsTo(page, 'exam/getresult')
  await openFeature(page, '岗前考核')
  await page.getByRole('button', { name: /育婴师评测.*45分钟/ }).tap()
  await page.getByRole('button', { name: '复制评测链接' }).tap()
  await expect(toast(page)).toHaveText('复制链接成功')
  expect(await clipboard(page)).toMatch(/paper=T1002$/)
  expect(results).toEqual([])

  await tab(page, '评测结果').tap()
  await expect(page.getByText('评测得分：').first()).toBeVisible()
  expect(results).toEqual([{ page: 1, limit: 10 }])
})
