import AxeBuilder from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { expect, openHome, openSignIn, test } from './app'
import { business } from './screens/business'
import { people } from './screens/people'
import type { Screens, Step } from './screens/screen'

const screens: Screens = { ...people, ...business }

const inFront = '.entry:not([data-covered], [inert])'

test.use({ viewport: { width: 320, height: 640 } })

for (const [name, { account, way, loads, retry = '请重试', shows }] of Object.entries(screens)) {
  test(name, async ({ page, service }) => {
    const errors: Error[] = []
    page.on('pageerror', error => errors.push(error))
    await (account === null ? openSignIn(page) : openHome(page, account))

    for (const step of way) {
      if (loads && step === way.at(-1)) {
        await isQuiet(page)
        await service.next({ path: loads, code: 1, msg: '服务正忙' })
      }
      await take(step, page)
    }
    if (loads) {
      await expect(page.getByText(/服务正忙|加载失败/).first()).toBeVisible()
      await take(retry, page)
    }

    const top = page.locator(inFront)
    await expect(top.getByText(shows).first()).toBeVisible()
    await isQuiet(page)
    expect(await top.innerText()).not.toMatch(/undefined|NaN|null|\[object|Invalid Date/)
    expect(await top.evaluate(scrollsSideways)).toEqual([])
    expect(await barriers(page)).toEqual([])
    expect(errors).toEqual([])
  })
}

async function take(step: Step, page: Page) {
  const top = page.locator(inFront)
  if (typeof step === 'function') return step(top, page)
  const named = (role: 'button' | 'tab' | 'menuitem') =>
    top.getByRole(role, { name: step, exact: true })
  await named('button').or(named('tab')).or(named('menuitem')).first().tap()
}

/** Nothing in sight still loads. */
async function isQuiet(page: Page) {
  await expect(page.locator(inFront).getByRole('status', { name: '加载中...' })).toHaveCount(0)
}

/** Strips and tab pages are meant to; what scrolls up and down is not. */
function scrollsSideways(top: Element) {
  return [document.documentElement, ...top.querySelectorAll('.overflow-y-auto')]
    .filter(box => box.scrollWidth > box.clientWidth)
    .map(box => box.className)
}

async function barriers(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .include(inFront)
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'])
    .analyze()
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))
}
