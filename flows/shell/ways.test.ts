/*
 * Signs in with different roles and opens all the features offered to each, then follows notices
 * to the records they are about. While the features are opened, listeners gather script errors and
 * refused answers in one list, which has to be empty at the end. Both tests return to their
 * starting screen after each step, since the next step is looked up there.
 */
import { expect, openHome, test } from '../support/app'
import { inFront } from '../support/find'
import { comesToRest, take } from '../support/way'

// The ways of the agency's owner are those of the table of screens.
for (const [who, account] of [
  ['a store manager', '13800000002'],
  ['a member of staff', '13800000003'],
  ['the owner of a cleaning company', '13800000004'],
]) {
  test(`every feature that ${who} is offered opens, and the service refuses nothing`, async ({
    page,
  }) => {
    const faults: unknown[] = []
    page.on('pageerror', error => faults.push(error))
    page.on('requestfinished', async request => {
      if (!request.url().includes('/api/v1/')) return
      // What is still on its way when the page closes cannot be read.
      const answer = await request
        .response()
        .then(response => response?.json())
        .catch(() => undefined)
      // An answer with a code other than 1 counts as refused. Answers that could not be read are
      // undefined here and are passed over.
      if (answer && answer.code !== 1) faults.push(`${request.url()}: ${answer.msg}`)
    })
    await openHome(page, account)
    await take(page, '全部功能')
    const front = page.locator(inFront)
    const groups = front.getByRole('heading', { name: '门店管理' })
    await expect(groups).toBeVisible()

    // The names are read once, before the first tile opens, as the list is hidden while a feature
    // is in front.
    const tiles = await front.getByRole('main').getByRole('button').allInnerTexts()
    // Without this, an empty list would let the loop pass with nothing opened.
    expect(tiles.length).toBeGreaterThan(30)
    for (const tile of tiles) {
      await take(page, tile)
      await comesToRest(page)
      // The tile's name is given as the message, so a failure tells which feature it was.
      await expect(groups, tile).toBeHidden()
      await expect(front, tile).not.toContainText('加载失败')
      await page.keyboard.press('Escape')
      await expect(groups, tile).toBeVisible()
    }
    expect(faults).toEqual([])
  })
}

test('each kind of notice leads to the record that it is about', async ({ page, service }) => {
  // The titles come from the service itself, so the test needs no copy of them.
  const { list } = await service.call('companymessage/index', { page: 1, limit: 20 }, 'U1004')
  const about = (type: number) => list.find((notice: { type: number }) => notice.type === type)
  await page.setViewportSize({ width: 375, height: 1400 })
  await openHome(page, '13800000004')
  await take(page, /^消息/)

  for (const [type, title, subject] of [
    [11, '线索详情', /新客户(.+)已分配/],
    [12, '简历', /(.+)的资料/],
    [13, '订单详情', /新订单：(.+)/],
    [14, '简历', /(.+)收到/],
    [15, '简历', /(.+)的健康证/],
    [16, '线索详情', /(.+)提交了/],
    [17, '线索详情', /请回访客户(.+)/],
  ] as const) {
    const notice: string = about(type).title
    await take(page, front => front.getByText(notice))
    const front = page.locator(inFront)
    await expect(front.getByRole('heading', { level: 1 })).toHaveText(title)
    // A resume is a page of the service.
    const record = title === '简历' ? front.frameLocator('iframe').locator('body') : front
    // The group holds what the record must show: from "新订单：" and a name it takes the name. If the
    // pattern doesn't match, the whole title is looked for.
    await expect(record).toContainText(subject.exec(notice)?.[1] ?? notice)
    await take(page, '返回')
  }
})
