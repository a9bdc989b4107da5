/*
 * Measures the editor for a new auntie on a signed-in page: first the time to open it, then the
 * delay from key to frame in two of its fields. The steps depend on each other, since the later
 * field is reached only after the first tab is filled in and saved.
 */
import { median, signIn } from './browser.mjs'
import { timeToOpen } from './open-screen.mjs'

/** How fast the editor opens, and how fast a key shows in the tab where that takes longest. */
export async function measureAuntieEditor(phone, address) {
  const page = await phone.newPage()
  // `last()` takes the match latest in the document when several share a name.
  const button = name => page.getByRole('button', { name, exact: true }).last()
  const field = name => page.getByRole('textbox', { name, exact: true }).last()
  await signIn(page, address, '13800000001')
  await page.getByRole('banner').getByRole('button', { name: '全部功能' }).tap()
  await page.getByRole('heading', { name: '门店管理' }).waitFor()
  const opening = await timeToOpen(page, button('新录阿姨'))

  await button('新录阿姨').tap()
  await field('电话').fill('15400000001')
  await field('姓名').fill('王新来')
  const identity = await timeToType(field('身份证'), '500112197503090021')
  await button('保 存').tap()
  for (const name of ['展开', '专业证书', '月子个数']) await button(name).tap()
  const job = await timeToType(field('月子个数'), '123456789')
  await page.context().close()
  return [
    { what: 'tap to first frame of the auntie editor, ms', value: opening, limit: 100 },
    {
      what: 'key press to frame in its longest tab, ms',
      value: Math.max(identity, job),
      limit: 32,
    },
  ]
}

/**
 * Returns the median delay in milliseconds over the keys of `text`. The times are kept on the
 * input element itself, so it must stay the same element while typing.
 */
async function timeToType(field, text) {
  await field.tap()
  await field.evaluate(input => {
    input.times = []
    // Each key press waits for its own input event, then for the next frame, and the timeout lets
    // that frame be drawn before the time is noted. `timeStamp` and `performance.now()` count from
    // the same origin, so their difference is the delay.
    input.addEventListener('keydown', ({ timeStamp }) => {
      const note = () => input.times.push(performance.now() - timeStamp)
      input.addEventListener('input', () => requestAnimationFrame(() => setTimeout(note)), {
        once: true,
      })
    })
  })
  // The 150 ms between keys leave room for one key's frame before the next key arrives.
  await field.pressSequentially(text, { delay: 150 })
  return median(await field.evaluate(input => input.times))
}
