import AxeBuilder from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { aunties } from './screens/aunties'
import { money, settings } from './screens/company'
import { customers } from './screens/customers'
import { media } from './screens/media'
import { orders } from './screens/orders'
import { promotion } from './screens/promotion'
import type { EveryScreen } from './screens/screen'
import { shell } from './screens/shell'
import { shops } from './screens/shops'
import { expect, openHome, test } from './support/app'
import { inFront } from './support/find'
import { comesToRest, take } from './support/way'

const screens: EveryScreen = {
  ...shell,
  ...media,
  ...aunties,
  ...customers,
  ...orders,
  ...money,
  ...settings,
  ...shops,
  ...promotion,
}

test.use({ viewport: { width: 320, height: 640 } })

for (const [name, { account, way, loads, retry = '请重试', shows }] of Object.entries(screens)) {
  test(name, async ({ page, service }) => {
    const errors: Error[] = []
    page.on('pageerror', error => errors.push(error))
    await (account === null ? page.goto('/') : resumeSession(page, account))

    await take(page, ...way.slice(0, -1))
    await comesToRest(page)
    if (loads) await service.next({ path: loads, code: 0, msg: '服务正忙' })
    await take(page, ...way.slice(-1))
    if (loads) {
      await expect(
        page
          .getByText(/服务正忙|加载失败/)
          .filter({ visible: true })
          .first(),
      ).toBeVisible()
      await take(page, retry)
    }

    await comesToRest(page)
    const front = page.locator(inFront)
    const content = typeof shows === 'function' ? shows(front) : front.getByText(shows)
    await expect(content.filter({ visible: true }).first()).toBeVisible()
    await comesToRest(page)
    await expect.poll(() => front.evaluate(isEmpty), 'nothing but bars').toBe(false)
    const texts = (await front.innerText()) + (await front.evaluate(textsOfFields))
    expect(texts).not.toMatch(/undefined|NaN|null|\[object|Invalid Date/)
    expect(await front.evaluate(scrollsSideways)).toEqual([])
    expect(await barriers(page)).toEqual([])
    expect(errors).toEqual([])
  })
}

/** What each account's first sign-in has stored. */
const sessions = new Map<string | undefined, Record<string, string>>()

async function resumeSession(page: Page, account?: string) {
  const stored = sessions.get(account)
  if (!stored) {
    await openHome(page, account)
    sessions.set(account, await page.evaluate(() => ({ ...localStorage })))
    return
  }
  await page.addInitScript(items => Object.assign(localStorage, items), stored)
  await page.goto('/')
  await expect(page.getByRole('navigation')).toBeVisible()
}

/** What a row `shows` may stand in a bar, so this looks between the bars, at the tab that is open. */
function isEmpty(front: Element) {
  const bodies = [...front.querySelectorAll('main, [role="tabpanel"]')]
  const body = bodies.findLast(body => !body.closest('[inert]')) ?? front
  const text = body.textContent.replace('空空如也~', '').trim()
  return !text && !body.querySelector('img, video, iframe, canvas, input, textarea')
}

/** The text of a page leaves out what stands in its fields. */
function textsOfFields(front: Element) {
  const fields = [...front.querySelectorAll<HTMLInputElement>('input, textarea')]
  return fields.map(field => field.value || field.placeholder).join()
}

/** Strips and tab pages are meant to; what scrolls up and down is not. */
function scrollsSideways(front: Element) {
  return [document.documentElement, ...front.querySelectorAll('.overflow-y-auto')]
    .filter(box => box.scrollWidth > box.clientWidth)
    .map(box => box.className)
}

async function barriers(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    // Frames show the service's pages, not the app's.
    .options({ iframes: false, resultTypes: ['violations'] })
    .setLegacyMode()
    .include(inFront)
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'])
    .analyze()
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))
}
