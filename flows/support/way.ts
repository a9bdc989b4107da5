import type { Locator, Page } from '@playwright/test'
import { inFront } from './find'

/**
 * What is tapped in the page, popup or dialog in front: the first button, tab or menu entry of that
 * name, or what the function finds there. A function may also act by itself, and type something.
 */
export type Step = string | RegExp | ((front: Locator, page: Page) => Locator | Promise<void>)

/** The way from home to one of all features. */
export const feature = (title: string): Step[] => ['全部功能', title]

/**
 * Takes each step only once the one before has had its effect: until then the old page is still in
 * front, and may well have a button of the same name. The last one's effect is not waited for.
 */
export async function take(page: Page, ...steps: Step[]) {
  const front = page.locator(inFront)
  for (const step of steps) {
    await comesToRest(page)
    const target = typeof step === 'function' ? await step(front, page) : named(front, step)
    if (target) await untilClicked(page, () => target.tap())
  }
}

const signsOfWork = [
  'body[aria-busy]',
  '.layer[data-kind="busy"]:not([data-leaving])',
  `${inFront} [role="status"][aria-label="加载中..."]`,
].join()

/** No screen is on its way, no overlay waits for an answer, and nothing in front still loads. */
export async function comesToRest(page: Page) {
  await page.waitForFunction(signs => !document.querySelector(signs), signsOfWork)
}

function named(front: Locator, name: string | RegExp) {
  const as = (role: 'button' | 'tab' | 'menuitem') => front.getByRole(role, { name, exact: true })
  const notInAnotherTab = front.locator(':not([inert] *)')
  return as('button').or(as('tab')).or(as('menuitem')).and(notInAnotherTab).first()
}

/**
 * Ends once the app has got the click, which a browser sends only after the finger has left, or has
 * taken the touch in its place.
 */
export async function untilClicked(page: Page, tap: () => Promise<unknown>) {
  const listener = await page.evaluateHandle(() => ({
    clicked: new Promise<void>(resolve => {
      addEventListener('click', () => resolve(), { capture: true, once: true })
      addEventListener('touchend', event => event.defaultPrevented && resolve())
    }),
  }))
  await tap()
  await listener.evaluate(({ clicked }) => clicked)
}
