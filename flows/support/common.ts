import type { Page } from '@playwright/test'
import type { LocalService } from './app'
import { inFront, menuItem, topButton } from './find'

/** Signs in as the administrator of the cleaning company. */
export const cleaner = '13800000004'

/** Opens a second store of the cleaning company, in which its administrator works from now on. */
export async function moveToNewStore(service: LocalService) {
  const call = (path: string, data = {}) => service.call(path, data, 'U1004')
  await call('company/storeadd', { storename: '渝北分店' })
  const { list } = await call('company/storelist')
  await call('user/storeswitch', { storeid: list.at(-1).id })
}

/** A refusal, for `service.next`. */
export const busy = { code: 0, msg: '系统繁忙' }

/** It is carried out, but nobody hears of it. */
export const lost = { drop: true, kept: true }

/** Taps one of the bar at the bottom, such as "阿姨". */
export const openModule = (page: Page, name: string) =>
  page.locator(inFront).getByRole('navigation').getByRole('button', { name }).tap()

/** Taps an entry behind the three dots. */
export async function chooseFromMenu(page: Page, entry: string) {
  await topButton(page, '更多').tap()
  await menuItem(page, entry).tap()
}

export const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText())

/** The user is away for so many minutes. Takes a clock that was installed. */
export async function stayAway(page: Page, minutes: number) {
  const show = (isShown: boolean) =>
    page.evaluate(isShown => {
      Object.defineProperty(document, 'hidden', { value: !isShown, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, isShown)
  await show(false)
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + minutes * 60_000)
  await show(true)
}
