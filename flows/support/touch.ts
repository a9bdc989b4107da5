import { expect, type Locator, type Page } from '@playwright/test'

type Point = { x: number; y: number }

/** Its middle, and its size. */
export async function boxOf(element: Locator) {
  const { x = 0, y = 0, width = 0, height = 0 } = (await element.boundingBox()) ?? {}
  return { x: x + width / 2, y: y + height / 2, width, height }
}

/** Ends when nothing moves but what does so for ever: a finger would land beside it. */
export async function standsStill(page: Page) {
  await page.evaluate(async () => {
    const moves = document.getAnimations().filter(({ timeline, effect }) => {
      const isEndless = effect?.getComputedTiming().endTime === Infinity
      // What follows a scroll ends only with it.
      return timeline === document.timeline && !isEndless
    })
    await Promise.allSettled(moves.map(move => move.finished))
  })
}

/** Gives a function that says where the fingers are, one point for each. */
export async function fingers(page: Page) {
  await standsStill(page)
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
  const touch = await fingers(page)
  const [from, to] = [await boxOf(item), await boxOf(other)]
  await touch('touchStart', from)
  await expect(page.locator('.z-1:is(.shadow-lg, .drop-shadow-lg)')).toBeVisible()
  await touch('touchMove', to)
  await expect.poll(() => boxOf(other)).not.toEqual(to)
  await touch('touchEnd')
}

/** Pulls the list under the finger down, far enough to refresh it. */
export async function pullDown(page: Page) {
  const touch = await fingers(page)
  await touch('touchStart', { x: 180, y: 300 })
  for (let y = 320; y < 540; y += 20) await touch('touchMove', { x: 180, y })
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
