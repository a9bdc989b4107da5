/*
 * Runs one long visit in WebKit through a driver of its own: signing in, confirming a period
 * unchanged, adding a photo and booking a receipt. The fixture starts and stops the browser around
 * the test. The helpers at the end are handed to the page to be run there, so they use nothing but
 * what a page has.
 */
import { hasWebKit } from '../../scripts/browsers.mjs'
import { test as base, expect as expectSoon } from '../support/app'
import { WebKit } from '../support/webkit'

const expect = expectSoon.configure({ timeout: 30_000 })

const test = base.extend<{ webKit: WebKit }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the pattern
  async webKit({}, use, info) {
    const webKit = new WebKit()
    try {
      await webKit.start()
      await use(webKit)
      // The picture has to be taken before the browser stops, and is wanted only if the test did
      // not end as expected.
      if (info.status !== info.expectedStatus) {
        const body = Buffer.from(await webKit.picture(), 'base64')
        await info.attach('screenshot', { body, contentType: 'image/png' })
      }
    } finally {
      // Starting lies inside the try as well, so a browser that failed halfway is also stopped.
      await webKit.stop()
    }
  },
})

test.skip(!hasWebKit(), 'The driver of WebKit is not installed')

test('an iPhone keeps a stored period, takes a photo and books a receipt', async ({
  webKit,
  service,
}) => {
  const take = async (...names: string[]) => {
    for (const name of names) await webKit.tap(name)
  }
  await webKit.open(`${service.address}?platform=ios`)
  await take('同意')
  await webKit.type('请输入手机号', '13800000001')
  await webKit.type('请输入密码', '123456')
  await take('登 录', '全部功能', '合同管理', '客户：', '修改合同')
  const period = await webKit.read('合同期限')
  await take('合同期限')
  // Confirming before the wheels have their rows would not test whether they stand at the stored
  // period.
  await expect.poll(() => webKit.run(rowsOfWheels)).toBeGreaterThan(100)
  await take('确定')
  expect(await webKit.read('合同期限')).toBe(period)

  // Has to run before the photo is asked for, and lasts until the page is loaded anew.
  await webKit.run(answerFileChoosers)
  await take('返回', '客户', '更多操作', '添加照片', '从相册选')
  await expect.poll(() => webKit.run(newestPhoto)).toBeGreaterThan(0)
  await take('更多操作', '向客户收钱')
  await webKit.type('收款金额', '500')
  await take('收款', '确认收款成功')
  await expect.poll(() => webKit.run(() => document.body.textContent)).toContain('收款成功')
  const { list } = await service.call('finance/paylist', { page: 1, limit: 1 }, 'U1001')
  // The service keeps a hundredth as its unit: 500 typed is 500 × 100 = 50,000 stored.
  expect(list[0].totalmoney).toBe(50_000)
})

const rowsOfWheels = () => document.querySelectorAll('.wheel-rows > *').length

/** The width of that in the newest follow-up, once it has been read. */
const newestPhoto = () =>
  document.querySelector<HTMLImageElement>('.layer:not([data-covered]) article:first-of-type img')
    ?.naturalWidth

/** A driver cannot choose in the system's own window. */
function answerFileChoosers() {
  HTMLInputElement.prototype.click = async function () {
    const photo = await (await fetch('/files/female/a.png')).blob()
    const chosen = new DataTransfer()
    chosen.items.add(new File([photo], 'a.png', { type: photo.type }))
    this.files = chosen.files
    // Setting the files from a script fires no event, so the app would not notice the photo
    // without this one.
    this.dispatchEvent(new Event('change'))
  }
}
