import type { Page } from '@playwright/test'
import type axe from 'axe-core'
import { aunties } from './screens/aunties'
import { money, settings } from './screens/company'
import { customers } from './screens/customers'
import { media } from './screens/media'
import { orders } from './screens/orders'
import { promotion } from './screens/promotion'
import type { EveryScreen, Screen } from './screens/screen'
import { shell } from './screens/shell'
import { shops } from './screens/shops'
import { expect, type LocalService, openHome, test } from './support/app'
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

for (const journey of journeys(Object.entries(screens))) {
  test(journey.map(([name]) => name).join(', '), async ({ page, service }) => {
    test.setTimeout(journey.length * test.info().timeout)
    const errors: Error[] = []
    page.on('pageerror', error => errors.push(error))
    await page.addInitScript({ path: 'node_modules/axe-core/axe.min.js' })
    const account = journey[0]?.[1].account
    await (account === null ? page.goto('/') : openQuietHome(page, service, account))

    let taken = 0
    for (const [name, { way, loads, retry = '请重试', shows }] of journey) {
      await test.step(name, async () => {
        await take(page, ...way.slice(taken, -1))
        taken = way.length
        await comesToRest(page)
        const front = page.locator(inFront)
        const refusal = `${name} 正忙`
        if (loads) await service.next({ path: loads, code: 0, msg: refusal })
        await take(page, ...way.slice(-1))
        if (loads) {
          const failure = page.getByText(refusal).or(front.getByText('加载失败'))
          await expect(failure.filter({ visible: true }).first()).toBeVisible()
          await take(page, retry)
        }

        await comesToRest(page)
        const content = typeof shows === 'function' ? shows(front) : front.getByText(shows)
        await expect(content.filter({ visible: true }).first()).toBeVisible()
        await comesToRest(page)
        await expect.poll(() => front.evaluate(isEmpty), 'nothing but bars').toBe(false)
        const texts = (await front.innerText()) + (await front.evaluate(textsOfFields))
        expect.soft(texts).not.toMatch(/undefined|NaN|null|\[object|Invalid Date/)
        expect.soft(await front.evaluate(scrollsSideways)).toEqual([])
        expect.soft(await front.evaluate(barriers)).toEqual([])
        expect.soft(errors).toEqual([])
      })
    }
  })
}

/**
 * Home then fetches lists ahead, which would take the failures that are meant for the screens. After
 * a refusal it leaves them to whoever needs them.
 */
async function openQuietHome(page: Page, service: LocalService, account?: string) {
  const first = 'baseinfo/sourcelist'
  await service.next({ path: first, code: 0 })
  const refused = page.waitForResponse(`**/${first}`)
  await openHome(page, account)
  await refused
}

/** Groups the screens so that each is tried on the way to a deeper one, if there is any. */
function journeys(screens: [string, Screen][]) {
  const pathOf = ([, { account, way }]: [string, Screen]) => [account, ...way].map(String)
  const all: [string, Screen][][] = []
  for (const screen of screens.toSorted(([, a], [, b]) => b.way.length - a.way.length)) {
    const path = pathOf(screen)
    const deeper = all.find(([next]) => {
      const steps = next ? pathOf(next) : []
      return steps.length > path.length && path.every((step, index) => step === steps[index])
    })
    if (deeper) deeper.unshift(screen)
    else all.push([screen])
  }
  return all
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

/** What hinders people who see, hear or move badly. */
async function barriers(front: Element) {
  const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(front, {
    // They show the service's pages, not the app's.
    iframes: false,
    resultTypes: ['violations'],
    runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  })
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))
}
