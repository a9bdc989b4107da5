import { setTimeout } from 'node:timers/promises'
import { signIn } from './browser.mjs'

/** The time from frame to frame while two fingers move, pinch and turn an item of a poster. */
export async function measurePoster(phone, address) {
  const page = await phone.newPage()
  const button = name => page.getByRole('button', { name, exact: true }).last()
  await signIn(page, address, '13800000001')
  await page.getByRole('banner').getByRole('button', { name: '全部功能' }).tap()
  await page.getByRole('heading', { name: '门店管理' }).waitFor()
  await button('宣传海报').tap()
  await button('春节').tap()
  const item = page.getByRole('button', { name: '13800000001' })
  // Waits until the page has slid in.
  await item.tap({ trial: true })
  const { x, y, width, height } = await item.boundingBox()
  const session = await page.context().newCDPSession(page)
  const touch = (type, touchPoints) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints })

  function fingersAt(step) {
    const first = { id: 0, x: x + width / 2, y: y + height / 2 - step }
    const [spread, angle] = [70 + 40 * Math.sin(step / 20), Math.PI + step / 40]
    return [
      first,
      { id: 1, x: first.x + spread * Math.cos(angle), y: first.y + spread * Math.sin(angle) },
    ]
  }

  await touch('touchStart', fingersAt(0).slice(0, 1))
  await touch('touchStart', fingersAt(0))
  await item.evaluate(noteMoves)
  // Like a screen, which reports 120 times a second and waits for nobody.
  const moves = []
  for (let step = 1; step <= 360; step++) {
    moves.push(touch('touchMove', fingersAt(step)))
    await setTimeout(8)
  }
  await Promise.all(moves)
  await touch('touchEnd', [])
  const frames = await item.evaluate(({ frames }) => frames)
  await page.context().close()
  const value = (frames.at(-1) - frames[0]) / (frames.length - 1)
  return [{ what: 'frame to frame while an item of a poster is pinched, ms', value, limit: 20 }]
}

/** Only the frames in which it lies elsewhere count. */
function noteMoves(item) {
  item.frames = []
  let last = item.style.transform
  requestAnimationFrame(function note(time) {
    if (item.style.transform !== last) item.frames.push(time)
    last = item.style.transform
    requestAnimationFrame(note)
  })
}
