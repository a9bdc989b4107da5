/*
 * Tests the one-line address and the way of a stored place into a form row and back. Only
 * neighbouring repeats are dropped: 吉林, 长春, 吉林 stays whole, while an empty city goes first, so
 * that 重庆市 on both sides of it becomes one.
 */
import { expect, test } from 'vitest'
import { fullAddress, type LocationInfo, locationOf, placeOf } from './location-info'

test.each<[LocationInfo, string]>([
  [
    { provinceName: '重庆市', cityName: '重庆市', address: '邹容路', name: '邹容路' },
    '重庆市邹容路',
  ],
  [{ provinceName: '吉林', cityName: '长春', districtName: '吉林' }, '吉林长春吉林'],
  [{ provinceName: '重庆市', cityName: '', districtName: '重庆市' }, '重庆市'],
  [{ address: '邹容路', customAddress: '民权路1号' }, '民权路1号'],
  [{ address: '邹容路', customAddress: '' }, '邹容路'],
])('the full address of %o is %s', (location, text) => {
  expect(fullAddress(location)).toBe(text)
})

test('a stored place is sent back as it came, zeros included', () => {
  const stored = {
    provinceId: 510000,
    cityId: 0,
    address: '春熙路',
    longitude: 104.08,
    latitude: 0,
  }
  // `placeOf` adds a `districtId` of undefined here, which `toEqual` ignores; `toStrictEqual`
  // would fail.
  expect(placeOf(locationOf(stored))).toEqual(stored)
  expect(locationOf({})).toBeUndefined()
})
