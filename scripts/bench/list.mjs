import { fling, longestTask } from './browser.mjs'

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
