import { signIn } from './browser.mjs'
import { timeToOpen } from './open-screen.mjs'

/** How fast the order form opens for a customer of the list. */
export async function measureOrderForm(phone, address) {
  const page = await phone.newPage()
  await signIn(page, address, '13800000004')
  await page.getByRole('navigation').getByRole('button', { name: '订单' }).tap()
  await page.getByRole('tab', { name: '客户' }).tap()
  const order = page.getByRole('tabpanel').getByRole('button', { name: '代客下单' }).first()
  const value = await timeToOpen(page, order)
  await page.context().close()
  return [{ what: 'tap to first frame of the order form, ms', value, limit: 100 }]
}
