import { gzipSync } from 'node:zlib'
import { build, preview } from 'vite'
import { repeat } from './browser.mjs'

/** What it costs to open the app, next to a page that only says hello. */
export async function measureStart(phone, address) {
  const bare = await serveBarePage()
  const paint = async address => {
    const page = await phone.newPage()
    await page.goto(address)
    const time = await page.evaluate(firstPaint)
    await page.context().close()
    return time
  }
  // In turns, so that what else the machine does weighs on both alike.
  const ratio = await repeat(
    11,
    async () => (await paint(address)) / (await paint(bare.resolvedUrls.local[0])),
  )
  await bare.close()
  return [
    { what: 'first paint, times a bare page', value: ratio, limit: 1.35 },
    {
      what: 'script for the sign-in, kB gzipped',
      value: await scriptSize(phone, address),
      limit: 100,
    },
  ]
}

async function serveBarePage() {
  const outDir = '../../../node_modules/.cache/bare'
  const root = 'scripts/bench/bare'
  await build({ configFile: false, root, logLevel: 'warn', build: { outDir, emptyOutDir: true } })
  return preview({
    configFile: false,
    root,
    logLevel: 'warn',
    build: { outDir },
    preview: { port: 5491 },
  })
}

function firstPaint() {
  return new Promise(resolve => {
    new PerformanceObserver(list => {
      const entry = list.getEntriesByName('first-contentful-paint')[0]
      if (entry) resolve(entry.startTime)
    }).observe({ type: 'paint', buffered: true })
  })
}

/** Every script that was loaded by the time the sign-in can be used. */
async function scriptSize(phone, address) {
  const page = await phone.newPage()
  const scripts = []
  page.on('response', response => {
    if (response.url().endsWith('.js')) scripts.push(response.body())
  })
  await page.goto(address)
  await page.getByRole('button', { name: '同意' }).tap()
  await page.getByPlaceholder('请输入手机号').waitFor()
  await page.context().close()
  const sizes = (await Promise.all(scripts)).map(script => gzipSync(script).length)
  return sizes.reduce((sum, size) => sum + size, 0) / 1000
}
