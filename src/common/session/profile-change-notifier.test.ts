import { expect, test, vi } from 'vitest'
import { storeUtils } from '#/common/reference/store-utils'
import { profileNotifier } from './profile-change-notifier'

test('settings that are saved while the profile is loaded anew stay', async () => {
  vi.spyOn(storeUtils, 'stores').mockResolvedValue([])
  const info = { user: { unicode: 'U1', storeId: 1 }, company: { ordersName: '订单' } }
  const loading = profileNotifier.setProfileFromApi(info, undefined)
  profileNotifier.changeCompany({ ordersName: '预约' })
  await loading
  expect(profileNotifier.company?.ordersName).toBe('预约')
})
