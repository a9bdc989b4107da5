import { execSync } from 'node:child_process'
import { chromium } from '@playwright/test'

/** A Chromium with the screen of a phone and, by slowing the processor four times, its speed. */
export async function openPhone() {
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? execSync('command -v chromium').toString().trim(),
  })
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

export function median(numbers) {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)]
}

/** The median of several runs. */
export async function repeat(times, measure) {
  const results = []
  for (let run = 0; run < times; run++) results.push(await measure())
  return median(results)
}
