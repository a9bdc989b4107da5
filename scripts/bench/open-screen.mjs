import { repeat } from './browser.mjs'

/** From the tap to the first frame that shows something of the next screen. */
export async function measureOpening(phone, address) {
  const page = await phone.newPage()
  await page.goto(address)
  await page.getByRole('button', { name: '同意' }).tap()
  const value = await timeToOpen(page, page.getByRole('button', { name: '忘记密码?' }))
  await page.context().close()
  return [{ what: 'tap to first frame of the next screen, ms', value, limit: 100 }]
}

export async function timeToOpen(page, link) {
  await link.waitFor()
  return repeat(5, async () => {
    await page.waitForTimeout(500)
    const shown = page.evaluate(nextScreen)
    await link.tap()
    const time = await shown
    await page.waitForTimeout(500)
    await page.goBack()
    return time
  })
}

function nextScreen() {
  return new Promise(resolve => {
    addEventListener(
      'click',
      ({ timeStamp }) => {
        const observer = new MutationObserver(() => {
          observer.disconnect()
          // First after the frame: a timer would also wait for whatever the screen does next.
          requestAnimationFrame(() =>
            scheduler.postTask(() => resolve(performance.now() - timeStamp), {
              priority: 'user-blocking',
            }),
          )
        })
        observer.observe(document.getElementById('root'), { childList: true, subtree: true })
      },
      { capture: true, once: true },
    )
  })
}
