import { fling, longestTask, signIn } from './browser.mjs'

const workers = Array.from({ length: 200 }, (_, index) => ({
  unicode: `W${index}`,
  truename: `保洁员${index + 1}`,
  storeid: 201,
  status: 1,
  masterstatus: 20,
}))

const visits = workers.flatMap(({ unicode }, index) =>
  [7, 11, 15, 19].map(hour => ({
    serviceno: `F${unicode}-${hour}`,
    workerunicode: unicode,
    contactname: '欧阳女士',
    servicetime: new Date().setHours(hour, (index % 4) * 30, 0, 0) / 1000,
    serviceendtime: 90 + (index % 3) * 45,
  })),
)

/** The schedule of a day on which two hundred workers have four visits each. */
export async function measureSchedule(phone, address) {
  const page = await phone.newPage()
  const button = name => page.getByRole('button', { name })
  const answer = (path, list) =>
    page.route(`**/api/v1/${path}`, route => route.fulfill({ json: { code: 1, data: { list } } }))
  await answer('company/adminlist', workers)
  await answer('serviceorder/schedule', visits)

  await signIn(page, address, '13800000004')
  await button(/^排班管理/).tap()
  await button(/^保洁员/)
    .first()
    .waitFor()
  // The screens that are likely to follow are loaded meanwhile.
  await page.waitForTimeout(2000)

  const task = await longestTask(page, () => fling(page))
  await page.context().close()
  return [{ what: 'longest task while scrolling a day of 200 workers, ms', value: task, limit: 50 }]
}
