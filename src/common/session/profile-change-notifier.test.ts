import { expect, test, vi } from 'vitest'
import { apiClient } from '#/api/client/api-client'
import { changes } from '#/api/client/changes'
import { storeUtils } from '#/common/reference/store-utils'
import { profileNotifier } from './profile-change-notifier'

const list = [{ id: 1, storename: '总店' }]
vi.spyOn(apiClient, 'post').mockImplementation(async () => ({ data: { list } }))

test('settings that are saved while the profile is loaded anew stay', async () => {
  const info = { user: { unicode: 'U1', storeId: 1 }, company: { ordersName: '订单' } }
  const loading = profileNotifier.setProfileFromApi(info, undefined)
  profileNotifier.changeCompany({ ordersName: '预约' })
  await loading
  expect(profileNotifier.company?.ordersName).toBe('预约')
})

test('a store that was opened since the list was loaded is known by its name', async () => {
  changes.announce('stores')
  await storeUtils.stores()
  list.push({ id: 2, storename: '新店' })
  const user = { unicode: 'U1', storeId: 1, storeName: '总店', switchedStoreId: 2 }
  await profileNotifier.setProfileFromApi({ user }, undefined)
  expect(profileNotifier.currentStore).toMatchObject({ id: 2, name: '新店' })
})

test('a switch of store that is newer than the profile stays', async () => {
  const user = { unicode: 'U1', storeId: 1, storeName: '总店', switchedStoreId: 1 }
  const loading = profileNotifier.setProfileFromApi({ user }, undefined)
  profileNotifier.currentStore = { id: 3, name: '分店' }
  await loading
  expect(profileNotifier.currentStore).toEqual({ id: 3, name: '分店' })
})
