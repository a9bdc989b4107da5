import { expect, type Locator, type Page } from '@playwright/test'

type Point = { x: number; y: number }

/** Its middle, and its size. */
export async function boxOf(element: Locator) {
  const { x = 0, y = 0, width = 0, height = 0 } = (await element.boundingBox()) ?? {}
  return { x: x + width / 2, y: y + height / 2, width, height }
}

/** Gives a function that says where the fingers are, one point for each. */
export async function fingers(page: Page) {
  const session = await page.context().newCDPSession(page)
  return (type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', ...points: Point[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map(({ x, y }, id) => ({ x, y, id })),
    })
}

/** Lifts an item with a long press, and drops it once the other has made room. */
export async function drag(item: Locator, other: Locator) {
  const page = item.page()
  await expect(page.getByText('正在保存排序')).toBeHidden()
  const [from, to] = [await boxOf(item), await boxOf(other)]
  const touch = await fingers(page)
  await touch('touchStart', from)
  await expect(page.locator('.z-1:is(.shadow-lg, .drop-shadow-lg)')).toBeVisible()
  await touch('touchMove', to)
  await expect.poll(() => boxOf(other)).not.toEqual(to)
  await touch('touchEnd')
}

/** Holds a finger on it until the dialog of that name has opened. */
export async function holdFor(dialog: string, item: Locator) {
  const page = item.page()
  const touch = await fingers(page)
  await touch('touchStart', await boxOf(item))
  await expect(page.getByRole('alertdialog', { name: dialog })).toBeVisible()
  await touch('touchEnd')
}
