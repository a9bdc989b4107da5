import type { Page } from '@playwright/test'
import { inFront, menuItem, topButton } from './find'

/** Signs in as the administrator of the cleaning company. */
export const cleaner = '13800000004'

/** A refusal, for `service.next`. */
export const busy = { code: 0, msg: '系统繁忙' }

/** Taps one of the bar at the bottom, such as "阿姨". */
export const openModule = (page: Page, name: string) =>
  page.locator(inFront).getByRole('navigation').getByRole('button', { name }).tap()

/** Taps an entry behind the three dots. */
export async function chooseFromMenu(page: Page, entry: string) {
  await topButton(page, '更多').tap()
  await menuItem(page, entry).tap()
}

export const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText())
