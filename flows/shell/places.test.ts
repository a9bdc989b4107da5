/*
 * Follows a store's place from the map picker to what is sent to the service, and the picker's
 * start when the position is unknown or refused. Tests choose an address on the map, save, and
 * look at the recorded request for its coordinates and area ids. The list of places changes some
 * time after the map does, so the tests wait until the old first place has gone before they tap
 * the new one.
 */
import type { Page } from '@playwright/test'
import { expect, openFeature, openSignIn, requestsTo, test } from '../support/app'
import { busy } from '../support/common'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
/**
 * Places are recognised by a name that ends in a street, a number and 号, which also leaves out the
 * other buttons of the picker.
 */
const places = (page: Page) => button(page, /[路街]\d+号$/)
const address = (page: Page) => page.getByRole('textbox', { name: '门店地址' })

async function openStore(page: Page) {
  await openFeature(page, '门店设置')
  await button(page, /江北分店/).tap()
}

async function openRegistrationPicker(page: Page) {
  await openSignIn(page)
  await button(page, '家政公司注册').tap()
  await button(page, '门店地址').tap()
}

test('a store moves to where the map was dragged; a typed address keeps that point', async ({
  page,
}) => {
  const saves = requestsTo(page, 'company/storeupdateinfo')
  await openStore(page)
  await button(page, '在地图上选择').tap()
  await expect(places(page).first()).toContainText('观音桥步行街')
  // Leaving the picker without a choice must change nothing: the old address stays, and there is
  // nothing to save.
  await page.goBack()
  await expect(address(page)).toHaveValue('重庆市江北区建新北路8号')
  await expect(button(page, '保 存')).toBeDisabled()

  await button(page, '在地图上选择').tap()
  await expect(places(page).first()).toBeVisible()
  // The finger goes 300 pixels to the left, from x 330 to x 30, which brings the east of the map
  // into view.
  await page.getByRole('application').dragTo(page.getByRole('application'), {
    sourcePosition: { x: 330, y: 100 },
    targetPosition: { x: 30, y: 100 },
  })
  await expect(places(page).first()).not.toContainText('观音桥步行街')
  await places(page).first().tap()
  await expect(address(page)).toHaveValue(/^重庆市江北区.+\d+号./)
  await address(page).fill('后门')
  await button(page, '保 存').tap()
  await expect(page.getByText('共3家门店')).toBeVisible()
  // The typed address replaces only the text. The longitude is still that of the place chosen on
  // the map, so 106.5351 and 106.5369 match, but 106.5341 does not.
  expect(saves[0]).toMatchObject({ address: '后门', geolng: expect.stringMatching(/^106\.53[56]/) })
  expect(saves[0]).not.toHaveProperty('provinceid')
})

// The ids are compared below in the order province, city, area. An area of 0 is a valid result and
// has to be sent as such.
for (const { city, fails, ids } of [
  { city: '北京市', fails: false, ids: [110000, 110101, 0] },
  { city: '成都市', fails: false, ids: [510000, 510100, 510104] },
  { city: '成都市', fails: true, ids: [510000, 510100, 510104] },
]) {
  test(`a place in ${city} is sent with the areas ${ids}${fails ? ', also after a failed lookup' : ''}`, async ({
    page,
    service,
  }) => {
    const saves = requestsTo(page, 'company/storeupdateinfo')
    await openStore(page)
    await button(page, '在地图上选择').tap()
    await page.getByRole('searchbox').fill('洪崖洞')
    await button(page, /^重庆市$/).tap()
    // The letter is that under which the city is listed. It is matched exactly, as a single letter
    // could occur in other texts too, and the last match is taken.
    await page
      .getByText(city === '北京市' ? 'B' : 'C', { exact: true })
      .last()
      .tap()
    await button(page, city).first().tap()
    await expect(page.getByRole('searchbox')).toHaveValue('')
    await expect(places(page).first()).not.toContainText('观音桥步行街')
    // Queued only now, after the city was chosen, so that the failure meets the lookup for the
    // tapped place. The ids expected are those of the case without a failure.
    if (fails) await service.next({ path: 'baseinfo/getareaidbyname', ...busy })
    await places(page).first().tap()
    await button(page, '保 存').tap()
    await expect(page.getByText('共3家门店')).toBeVisible()
    expect([saves[0]?.provinceid, saves[0]?.cityid, saves[0]?.areaid]).toEqual(ids)
  })
}

test('without a position the picker starts in the middle of its map', async ({ page, context }) => {
  await context.setGeolocation(null)
  await openRegistrationPicker(page)
  await places(page).first().tap()
  await expect(button(page, /门店地址.*重庆市渝中区.*解放碑步行街/)).toBeVisible()
})

test('a refused position is said', async ({ page, context }) => {
  await context.clearPermissions()
  // Clearing alone goes back to the browser's default. Granting an empty list makes Chromium
  // reject whatever is not in it.
  await context.grantPermissions([])
  await openRegistrationPicker(page)
  await expect(page.getByText('未获取到您的定位权限!')).toBeVisible()
})
