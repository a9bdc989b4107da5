import { longestTask } from './browser.mjs'

/** A list with ten thousand loaded rows next to one with a hundred, on the page of components. */
export async function measureList(phone, gallery) {
  async function open(section) {
    const page = await phone.newPage()
    await page.goto(`${gallery}#${encodeURIComponent(section)}`)
    await page.getByRole('article').first().waitFor()
    return page
  }

  const short = await open('一百行')
  const long = await open('一万行')
  const elements = (await countElements(long)) / (await countElements(short))
  const task = await longestTask(long, () => fling(long))
  await short.context().close()
  await long.context().close()
  return [
    { what: 'elements of 10,000 rows, times those of 100', value: elements, limit: 1 },
    { what: 'longest task while scrolling them, ms', value: task, limit: 50 },
  ]
}

function countElements(page) {
  return page.locator('*').count()
}

/** A finger pushes the list up ten times, each time when it has nearly come to rest. */
async function fling(page) {
  const session = await page.context().newCDPSession(page)
  const touch = (type, ...touchPoints) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints })
  for (let stroke = 0; stroke < 10; stroke++) {
    await touch('touchStart', { x: 180, y: 600 })
    for (let y = 560; y >= 200; y -= 40) {
      await touch('touchMove', { x: 180, y })
      await page.waitForTimeout(8)
    }
    await touch('touchEnd')
    await page.waitForTimeout(700)
  }
}
