import { chromium } from '@playwright/test'
import { findChromium } from '../browsers.mjs'

/** A Chromium with the screen of a phone and, by slowing the processor four times, its speed. */
export async function openPhone() {
  const browser = await chromium.launch({ executablePath: findChromium() })
  return {
    async newPage() {
      const context = await browser.newContext({
        viewport: { width: 375, height: 667 },
        hasTouch: true,
        isMobile: true,
      })
      const page = await context.newPage()
      const session = await context.newCDPSession(page)
      await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
      return page
    },
    close: () => browser.close(),
  }
}

/** Opens the app and signs in, up to the home screen. */
export async function signIn(page, address, mobile) {
  await page.goto(address)
  await page.getByRole('button', { name: '同意', exact: true }).last().tap()
  await page.getByPlaceholder('请输入手机号').fill(mobile)
  await page.getByPlaceholder('请输入密码').fill('123456')
  await page.getByRole('button', { name: '登 录' }).tap()
  await page.getByRole('navigation').waitFor()
}

export function median(numbers) {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)]
}

/** The median of several runs. */
export async function repeat(times, measure) {
  const results = []
  for (let run = 0; run < times; run++) results.push(await measure())
  return median(results)
}

/** By the time of the processor, which does not grow with what else the machine does. */
export async function longestTask(page, act) {
  const browser = page.context().browser()
  await browser.startTracing(page, { categories: ['toplevel', '__metadata'] })
  await act()
  const { traceEvents } = JSON.parse(await browser.stopTracing())
  const thread = ({ pid, tid }) => `${pid} ${tid}`
  const pages = traceEvents.filter(({ args }) => args?.name === 'CrRendererMain').map(thread)
  const tasks = traceEvents.filter(event => event.tdur && pages.includes(thread(event)))
  return Math.max(...tasks.map(({ tdur }) => tdur / 1000))
}

/** A finger pushes the list up ten times, each time when it has nearly come to rest. */
export async function fling(page) {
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
