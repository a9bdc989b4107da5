/*
 * Taps twice on the same spot and checks what the second tap does once the first has changed the
 * screen. Most tests expect it to do nothing, some that it counts, as where a button keeps its
 * meaning or a failed save is tried again. They walk to a screen along the ways shared with the
 * screen tests, tap through tapTwice, and then look at the screen or at the recorded requests.
 */
import type { Locator } from '@playwright/test'
import { addDays, format, today } from '#/base/dates/dates'
import { aunties } from '../screens/aunties'
import { money } from '../screens/company'
import { customers } from '../screens/customers'
import { orders } from '../screens/orders'
import { shell } from '../screens/shell'
import { expect, lookingFirst, openHome, openSignIn, requestsTo, test, toast } from '../support/app'
import { busy, cleaner } from '../support/common'
import { button, fieldWith, heading, inFront, tab, topButton } from '../support/find'
import { boxOf, standsStill } from '../support/touch'
import { comesToRest, feature, type Step, take, untilClicked } from '../support/way'

// The taps are timed against screens that open and move, so the page is told that motion is
// welcome.
test.use({ contextOptions: { reducedMotion: 'no-preference' } })

/** However busy the machine is, the app is told that so many milliseconds lie between the taps. */
async function tapTwice(target: Locator, gap = 450, between?: () => Promise<unknown>) {
  const page = target.page()
  await comesToRest(page)
  // A trial run waits until the target can be tapped and scrolls it into view, but taps nothing.
  // The place measured next is therefore the final one.
  await target.tap({ trial: true })
  // Measured once for both taps: the second has to land on the same spot, whatever lies there by
  // then.
  const place = await boxOf(target)
  const session = await page.context().newCDPSession(page)
  // What has just opened would take the first one for a second.
  await page.waitForTimeout(lookingFirst)
  // The stamps begin at about the moment when the wait began. With a gap of 450 the second one is
  // 450 milliseconds later, however long the steps between the taps really take.
  const first = Date.now() - lookingFirst
  for (const time of [first, first + gap]) {
    await untilClicked(page, async () => {
      for (const type of ['touchStart', 'touchEnd'] as const) {
        // The protocol wants the touched points at the start, and an empty list once the finger
        // has left.
        const touchPoints = type === 'touchStart' ? [place] : []
        // The protocol counts in seconds, Date.now() in milliseconds.
        const touch = { type, touchPoints, timestamp: time / 1000 }
        await session.send('Input.dispatchTouchEvent', touch)
      }
    })
    if (time === first) await between?.()
    // The second tap is sent only when the screen that the first one opened has settled, so it
    // meets the new content and not a passing state.
    await comesToRest(page)
    // What still moves takes no taps at all.
    await standsStill(page)
  }
}

const contract = customers['/contracts/details: money'].way
const pay = feature('收付款')

for (const [name, way, shown] of [
  ['向阿姨支出', contract, '付款金额'],
  ['更改合同状态', contract, '取消合同'],
  ['阿姨 请选择阿姨', pay, '选择阿姨'],
  [/^服务人员/, customers['/contracts/new'].way, '选择阿姨'],
] as [string | RegExp, Step[], string][]) {
  test(`what "${name}" opens takes no second tap`, async ({ page }) => {
    await openHome(page)
    await take(page, ...way)
    for (const gap of [150, 450]) {
      await tapTwice(topButton(page, name), gap)
      await expect(page.locator(inFront)).toContainText(shown)
      // Closes what has opened, so that the longer gap starts from the same screen as the shorter
      // one.
      await page.keyboard.press('Escape')
    }
  })
}

test('a photo that is tapped twice stays open', async ({ page }) => {
  await openHome(page)
  await take(page, ...feature('评价记录'))
  for (const gap of [150, 600]) {
    await tapTwice(button(page, '图片').first(), gap)
    // A tap on it closes it only once no other has followed.
    await page.waitForTimeout(300)
    await expect(button(page, '保存至相册')).toBeVisible()
    await page.keyboard.press('Escape')
  }
})

test('what lies below a list takes none of the taps on the list', async ({ page }) => {
  await openHome(page)
  await take(page, ...pay, '阿姨 请选择阿姨')
  // Below this row lies the button that books.
  await tapTwice(page.locator(inFront).getByRole('article').nth(5))
  await expect(page.locator(inFront)).toContainText('收款金额')
})

test('a button that goes on to the next step goes one step', async ({ page }) => {
  await openHome(page)
  await take(page, ...aunties['/aunties/edit'].way)
  // Were both taps to count, a later tab than the one expected here would be selected.
  await tapTwice(topButton(page, '下一步'))
  await expect(tab(page, '求职信息')).toHaveAttribute('aria-selected', 'true')
})

test('a row that comes in the place of a button is not filled in', async ({ page }) => {
  await openHome(page)
  await take(page, ...aunties['/aunties/edit: profile'].way)
  await tapTwice(topButton(page, '血型'))
  await expect(topButton(page, 'A型')).toHaveAttribute('aria-pressed', 'false')
})

test('labels that come in the place of a button are not ticked', async ({ page }) => {
  await openHome(page)
  await take(page, ...aunties['/aunties/edit'].way, '求职信息')
  const jobs = page.getByRole('group', { name: '岗位' })
  const ticked = jobs.locator('[aria-pressed="true"]')
  // Reading the texts does not wait for anything. Without this line both lists could be empty and
  // equal, though nothing had loaded.
  await expect(ticked.first()).toBeVisible()
  const before = await ticked.allTextContents()
  await tapTwice(button(jobs, '展开'))
  await expect(button(jobs, '收起')).toBeVisible()
  expect(await ticked.allTextContents()).toEqual(before)
})

test('a button that the keyboard lifts under the finger takes no second tap', async ({ page }) => {
  const booked = requestsTo(page, 'finance/pay')
  await openHome(page)
  await take(page, ...pay, '付款', '杂项')
  const amount = fieldWith(page, '付款金额')
  const { y } = await boxOf(amount)
  // Leaves 30 pixels below the measured y of the field: a y of 300.4 gives a height of 330.
  const height = Math.round(y) + 30
  // The smaller window stands for the keyboard that opens after the first tap. What was at the
  // bottom moves up, while the second tap still goes to the old spot.
  await tapTwice(amount, 450, () => page.setViewportSize({ width: 375, height }))
  // A payment that should not happen can only be missed after some time, so a wrong request gets
  // 300 milliseconds to show up.
  await page.waitForTimeout(300)
  expect(booked).toEqual([])
})

test('two taps pay out once', async ({ page }) => {
  const paid = requestsTo(page, 'finance/cashout')
  await openHome(page)
  await take(page, ...money['/wallet: cash-out'].way)
  await fieldWith(page, '提现金额').fill('1')
  await tapTwice(topButton(page, '提现'))
  await expect(toast(page)).toHaveText('提现申请已提交')
  // The emptied field shows that the first payment is through, so the count below is taken after
  // the fact.
  await expect(fieldWith(page, '提现金额')).toHaveValue('')
  expect(paid).toHaveLength(1)
})

test('a save that has failed can be tried again at once', async ({ page, service }) => {
  const tried = requestsTo(page, 'user/login')
  await openSignIn(page)
  await page.getByPlaceholder('请输入手机号').fill('13800000001')
  await page.getByPlaceholder('请输入密码').fill('123456')
  await service.next({ path: 'user/login', delay: 2500, ...busy })
  // The failing answer takes 2500 milliseconds and the second tap is stamped 2800 after the first,
  // so it comes after the failure. Both must reach the service, hence two requests.
  await tapTwice(topButton(page, '登 录'), 2800)
  await expect(page.getByRole('navigation')).toBeVisible()
  expect(tried).toHaveLength(2)
})

test('what was in sight beside a menu takes the tap after the one that closes it', async ({
  page,
}) => {
  await openHome(page, cleaner)
  await take(page, ...orders['/orders: sale orders'].way, '添加')
  // The first tap closes the menu, the second reaches the order that could be seen beside it all
  // along.
  await tapTwice(page.locator(inFront))
  await expect(heading(page, '订单详情')).toBeVisible()
})

test('a button that still means the same takes both', async ({ page }) => {
  await openHome(page)
  await take(page, ...shell['/calendar'].way)
  await tapTwice(topButton(page, '下一页'))
  // Each tap goes one week further. From 3 March two of them lead to 17 March, so the button's
  // name has to begin with 03月17日.
  const inTwoWeeks = format(addDays(today(), 14), 'MM月dd日')
  await expect(topButton(page, new RegExp(`^${inTwoWeeks}`))).toBeVisible()

  await page.keyboard.press('Escape')
  await take(page, ...customers['/contracts/details'].way)
  await tapTwice(topButton(page, '返回'))
  await expect(heading(page, '门店管理')).toBeVisible()
})
