import { expect, holdBack, openFeature, requestsTo, test, toast } from '../support/app'
import { busy } from '../support/common'
import { tab } from '../support/find'

const kinds = [
  { feature: '阿姨回访', due: 'returnvisit/auntiewaitlist', key: 'contractauntieid' },
  { feature: '售后回访', due: 'returnvisit/customerwaitlist', key: 'contractunicode' },
]

for (const { feature, due, key } of kinds) {
  test(`${feature}: a due visit that is recorded moves to the history`, async ({
    page,
    service,
  }) => {
    const sent = requestsTo(page, 'returnvisit/saveinfo')
    const [row] = (await service.call(due, { page: 1, limit: 1, daytype: 7 })).list
    const first = page.locator('[role=tabpanel]:not([inert]) [data-index="0"]')
    await openFeature(page, feature)
    await expect(first).toContainText('未回访')
    await tab(page, '回访记录').tap()
    await expect(first).toContainText('回访内容')
    await tab(page, '回访计划').tap()

    await tab(page, '上岗一周').tap()
    await expect(first).toContainText(row.contractcode)
    await first.getByRole('button', { name: '添加回访记录' }).tap()
    await page.getByRole('textbox').fill('双方都很满意')
    await service.next({ path: 'returnvisit/saveinfo', ...busy })
    await page.getByRole('button', { name: '保存' }).tap()
    await expect(toast(page)).toHaveText('系统繁忙')
    await page.getByRole('button', { name: '保存' }).tap()
    await expect(first).not.toContainText(row.contractcode)
    expect(sent.at(-1)).toEqual({ [key]: row[key], daytype: 7, comment: '双方都很满意' })

    await tab(page, '回访记录').tap()
    await expect(first).toContainText(new RegExp(`上岗一周.*${row.contractcode}.*双方都很满意`))
  })
}

test('a visit counts for the tab that listed it, also while another one loads', async ({
  page,
}) => {
  const sent = requestsTo(page, 'returnvisit/saveinfo')
  await openFeature(page, '阿姨回访')
  const record = page.getByRole('button', { name: '添加回访记录' }).first()
  await expect(record).toBeVisible()
  const release = await holdBack(page, '**/returnvisit/auntiewaitlist')
  await tab(page, '上岗一月').tap()
  await record.tap()
  await page.getByRole('textbox').fill('已到岗')
  await page.getByRole('button', { name: '保存' }).tap()
  release()
  await expect.poll(() => sent).toMatchObject([{ daytype: 1 }])
})
