import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { shops } from '../screens/shops'
import {
  test as base,
  expect,
  openFeature,
  openHome,
  openSignIn,
  pickPhoto,
  signIn,
  toast,
} from '../support/app'
import { openModule } from '../support/common'
import { heading, menuItem, tab, topButton, topButtonWith } from '../support/find'
import { Phone, type Platform } from '../support/phone'
import { fingers } from '../support/touch'
import { feature, take } from '../support/way'

const on = (platform: Platform) =>
  base.extend<{ phone: Phone }>({
    phone: [
      async ({ page, address }, use) => {
        const phone = new Phone(page, platform, new URL(address).origin)
        await phone.switchOn()
        await use(phone)
      },
      { auto: true },
    ],
  })

for (const platform of ['android', 'ios'] as const) {
  on(platform)(`${platform}: starts, signs in and shows photos`, async ({ page, phone }) => {
    const faults: string[] = []
    page.on('pageerror', error => faults.push(error.message))
    page.on('console', line => line.text().includes('not implemented') && faults.push(line.text()))

    await openHome(page)
    await openModule(page, '阿姨')
    const photo = page.getByRole('article').first().locator('img')
    await expect(photo).toHaveAttribute('src', /^blob:/)
    await expect
      .poll(() => photo.evaluate((photo: HTMLImageElement) => photo.naturalWidth))
      .toBeGreaterThan(0)

    const [{ tags } = {}] = phone.callsTo(platform === 'ios' ? 'JPush.addTags' : 'JPush.setTags')
    expect(tags).toContainEqual(expect.stringMatching(/^USER_/))
    expect(phone.callsTo('ScreenOrientation.lock')).toEqual([{ orientation: 'portrait' }])

    await page.reload()
    await expect(page.getByRole('navigation')).toBeVisible()
    const cleaned = () => phone.callsTo('JPush.cleanTags').length
    const before = cleaned()
    await take(page, ...feature('退出登录'), '确认')
    await expect(page.getByPlaceholder('请输入密码')).toBeVisible()
    expect(cleaned()).toBe(before + 1)
    // Without a network that came to nothing.
    await page.reload()
    await expect.poll(cleaned).toBe(before + 2)
    expect(faults).toEqual([])
  })
}

const android = on('android')
const ios = on('ios')

android(
  'who signs in again after the token has ended gets push messages again',
  async ({ page, phone, service }) => {
    await openHome(page)
    const cleaned = () => phone.callsTo('JPush.cleanTags').length
    const atStart = cleaned()
    await service.next({ code: 401, msg: '登录已失效', path: 'company/storeinfo' })
    await take(page, ...feature('门店设置'), /江北分店/)
    await expect.poll(cleaned).toBe(atStart + 1)
    const before = phone.callsTo('JPush.setTags').length
    await signIn(page)
    await expect.poll(() => phone.callsTo('JPush.setTags').length).toBeGreaterThan(before)
  },
)

/** What each says when the connection breaks off; only Android has a word for the kind. */
const lost = {
  android: { code: 'SocketException', message: 'Connection reset' },
  ios: { message: '网络连接已中断。' },
}

for (const platform of ['android', 'ios'] as const) {
  on(platform)(
    `${platform}: a payment whose answer is lost is not called a failure`,
    async ({ page, phone }) => {
      await openFeature(page, '收付款')
      await topButton(page, '付款').tap()
      await topButton(page, '杂项').tap()
      const send = phone.answers['CapacitorHttp.request']
      phone.answers['CapacitorHttp.request'] = async options => {
        const answer = await send?.(options)
        if (String(options.url).endsWith('finance/pay')) throw lost[platform]
        return answer
      }
      await topButton(page, '付 款').tap()
      await expect(toast(page)).toHaveText('没有收到结果, 可能已经成功, 请先核对再重试!')
      await page.getByRole('button', { name: '返回' }).tap()
      await topButton(page, '门店流水').tap()
      await expect(page.getByRole('article').first()).toContainText('支出杂项费用')
    },
  )
}

android('the back button closes a page, and at the last one the app', async ({ page, phone }) => {
  await openSignIn(page)
  await page.getByRole('button', { name: /忘记密码/ }).tap()
  await expect(page.getByRole('button', { name: '返回' })).toBeVisible()
  await phone.emit('backButton')
  await expect(page.getByRole('button', { name: '返回' })).toBeHidden()
  expect(phone.callsTo('App.minimizeApp')).toEqual([])
  await phone.emit('backButton')
  await expect.poll(() => phone.callsTo('App.minimizeApp')).toHaveLength(1)
})

android('tells a slow connection from a lost one', async ({ page, phone }) => {
  await openSignIn(page)
  for (const [code, message, told] of [
    ['SocketTimeoutException', 'failed to connect to /10.0.0.1 after 5000ms', '网络连接超时'],
    ['UnknownHostException', 'Unable to resolve host', '网络连接异常'],
  ] as const) {
    phone.answers['CapacitorHttp.request'] = () => Promise.reject({ code, message })
    await signIn(page)
    await expect(toast(page)).toContainText(told)
  }
})

android('a phone that cannot be read is asked again', async ({ page, phone }) => {
  phone.answers['Device.getInfo'] = () => Promise.reject({})
  await openSignIn(page)
  await signIn(page)
  await expect(toast(page)).toHaveText('网络连接异常，请检查网络')
  phone.answers['Device.getInfo'] = () => ({ platform: 'android', model: 'Test' })
  await signIn(page)
  await expect(page.getByRole('navigation')).toBeVisible()
})

android("a web page opens in the phone's web view, and closes with it", async ({ page, phone }) => {
  await page.goto('/')
  await page.getByRole('button', { name: '《隐私政策和用户协议》' }).tap()
  await expect
    .poll(() => phone.callsTo('InAppBrowser.openWebView'))
    .toMatchObject([{ url: /\/html\/service\.html$/, toolbarColor: '#ffffff' }])
  await expect(page.getByRole('status', { name: '加载中...' })).toBeHidden()
  await phone.emit('closeEvent', { id: 'view' })
  await expect(heading(page, '隐私政策和用户协议')).toBeHidden()
  await expect(page.getByRole('button', { name: '同意' })).toBeVisible()
  expect(phone.callsTo('InAppBrowser.close')).toEqual([])
})

android(
  'photos from the album reach the store, also in a format that Android cannot read',
  async ({ page, phone, service }) => {
    const path = 'src/widgets/share/home.png'
    await page.route('**/picked.png', route => route.fulfill({ path }))
    await page.route('**/picked.heic', route => route.fulfill({ body: '\0\0\0\x18ftypheic' }))
    const thumbnail = readFileSync(path, 'base64')
    phone.answers['Camera.chooseFromGallery'] = () => ({
      results: ['/picked.png', '/picked.heic'].map(webPath => ({ type: 0, webPath, thumbnail })),
    })
    await openHome(page)
    await openModule(page, '客户')
    await page
      .getByRole('button', { name: /^.(女士|先生)$/ })
      .first()
      .tap()
    await page.getByRole('button', { name: '更多操作' }).tap()
    await page.getByRole('button', { name: '添加照片' }).tap()
    await page.getByText('从相册选').tap()
    await expect.poll(() => phone.callsTo('Filesystem.deleteFile')).toHaveLength(2)

    const form = Buffer.from(String(phone.callsTo('Filesystem.writeFile')[0]?.data), 'base64')
    const key = /name="key"\s+(\S+)/.exec(form.toString())?.[1]
    const stored = await page.request.get(`${service.address}files/${key}`)
    expect(stored.headers()['content-type']).toBe('image/jpeg')
    expect(form.includes(await stored.body())).toBe(true)
  },
)

async function buyTextMessages(page: Page) {
  await openFeature(page, '短信营销')
  await tab(page, '设置').tap()
  await topButton(page, '充值').tap()
  await expect(page.getByText('合计：')).toBeVisible()
  await topButton(page, '充值').tap()
}

android("Alipay's own words tell why it was not paid, if it knows", async ({ page, phone }) => {
  phone.answers['Alipay.pay'] = () => ({ resultStatus: '6001', memo: '用户中途取消' })
  await buyTextMessages(page)
  await topButton(page, '支付宝').tap()
  await expect(toast(page)).toHaveText('用户中途取消!')
  expect(phone.callsTo('Alipay.pay')).toEqual([{ order: expect.stringContaining('biz_content=') }])

  phone.answers['Alipay.pay'] = () => ({ resultStatus: '8000', memo: '' })
  for (const button of ['充值', '支付宝']) await topButton(page, button).tap()
  await expect(toast(page)).toHaveText('没有收到支付结果, 请先核对是否已付款!')
  for (const button of ['充值', '支付宝']) await topButton(page, button).tap()
  await expect(page.getByText('刚才已经提交过同样的内容')).toBeVisible()
})

ios('a build without the library of Alipay does not offer it', async ({ page }) => {
  await page.addInitScript(`Capacitor.PluginHeaders =
    Capacitor.PluginHeaders.filter(({ name }) => name !== 'Alipay')`)
  await buyTextMessages(page)
  await expect(topButton(page, '微信支付')).toBeVisible()
  await expect(topButton(page, '支付宝')).toHaveCount(0)
})

ios('the album needs no right to see all photos', async ({ page, phone }) => {
  await openFeature(page, '新录阿姨')
  await page.getByRole('button', { name: '添加身份证' }).tap()
  await pickPhoto(page)
  await expect(heading(page, '编辑图片')).toBeVisible()
  expect(phone.callsTo('Camera.chooseFromGallery')).toEqual([])
})

ios('who does not consent is asked again', async ({ page, phone }) => {
  await page.goto('/')
  await page.getByRole('button', { name: '暂不使用' }).tap()
  await expect(page.locator('[data-leaving]')).toHaveCount(0)
  expect(phone.callsTo('JPush.startJPush')).toEqual([])
  await page.getByRole('button', { name: '同意' }).tap()
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible()
})

ios('a toast at the bottom stands above the keyboard', async ({ page, phone }) => {
  await openFeature(page, '阿姨黑名单')
  await page.getByRole('article').first().locator('.font-medium').first().tap()
  await page.getByRole('button', { name: '更多' }).tap()
  await page.getByText('移出黑名单').tap()
  await phone.emit('keyboardWillShow', { keyboardHeight: 300 })
  await page.getByRole('button', { name: '保存' }).tap()
  const box = await toast(page).getByText('请填写原因').boundingBox()
  expect(box && box.y + box.height).toBeLessThan(667 - 300)
})

ios('a page follows a drag from the left edge, and leaves past the middle', async ({ page }) => {
  await openFeature(page, '门店设置')
  const top = page.locator('.layer').last()
  await expect(top.getByRole('heading', { name: '门店设置' })).toBeVisible()
  const touch = await fingers(page)
  const left = async () => (await top.boundingBox())?.x

  await touch('touchStart', { x: 10, y: 300 })
  for (const x of [60, 150, 110]) await touch('touchMove', { x, y: 300 })
  await expect.poll(left).toBe(100)
  await expect(heading(page, '门店管理')).toBeVisible()
  await touch('touchEnd')
  await expect.poll(left).toBe(0)
  await expect(heading(page, '门店管理')).toBeHidden()

  await touch('touchStart', { x: 10, y: 300 })
  for (const x of [60, 300]) await touch('touchMove', { x, y: 300 })
  await touch('touchEnd')
  await expect(page.locator('.layer')).toHaveCount(2)
  await expect(heading(page, '门店管理')).toBeVisible()
})

android('a camera that is refused says so', async ({ page, phone }) => {
  phone.answers['Camera.takePhoto'] = () => Promise.reject({ code: 'OS-PLUG-CAMR-0003' })
  await openFeature(page, '新录阿姨')
  await page.getByRole('button', { name: '添加身份证' }).tap()
  await menuItem(page, '拍照').tap()
  await expect(toast(page)).toHaveText('无法使用相机, 请在系统设置中允许访问')
})

android(
  'who refuses the contacts is told so, and can allow them later',
  async ({ page, phone }) => {
    // Android's word for a first refusal.
    phone.answers['Contacts.requestPermissions'] = () => ({ contacts: 'prompt-with-rationale' })
    await openFeature(page, '新录阿姨')
    const choose = page.getByRole('button', { name: '从通讯录选择' })
    await choose.tap()
    await expect(toast(page)).toHaveText('无法使用通讯录, 请在系统设置中允许访问')
    expect(phone.callsTo('Contacts.pickContact')).toEqual([])

    phone.answers['Contacts.requestPermissions'] = () => ({ contacts: 'granted' })
    phone.answers['Contacts.pickContact'] = () => ({
      contact: { phones: [{ number: '+86 (138) 0000-0001' }] },
    })
    await choose.tap()
    await expect(page.getByLabel('电话', { exact: true })).toHaveValue('13800000001')
  },
)

const switchedOff = () => Promise.reject({ code: 'OS-PLUG-GLOC-0007' })
for (const [state, permission, position] of [
  ['is switched off', switchedOff, switchedOff],
  ['is never found', () => ({ location: 'granted' }), () => new Promise(() => {})],
] as const) {
  android(`an address is picked also while the position ${state}`, async ({ page, phone }) => {
    phone.answers['Geolocation.requestPermissions'] = permission
    phone.answers['Geolocation.getCurrentPosition'] = position
    await openSignIn(page)
    await take(page, '家政公司注册', /^门店地址/, /[路街]\d+号$/)
    await expect(topButtonWith(page, /门店地址.*重庆市/)).toBeVisible()
  })
}

ios('a number that no dialler takes is copied', async ({ page, phone }) => {
  // Before iOS 17 that is how one with a blank in it fails.
  phone.answers['AppLauncher.openUrl'] = () => Promise.reject({ message: 'Invalid URL' })
  await openFeature(page, '专属售后')
  await topButton(page, '拨打专属售后经理电话').tap()
  await expect(toast(page)).toHaveText('拨号失败，手机号已复制，请手动拨号!')
  expect(phone.callsTo('Clipboard.write')).toHaveLength(1)
})

/** Another app takes what it is asked for, but its user comes back without its button. */
async function comeBack(phone: Phone, method: string, times = 1) {
  await expect.poll(() => phone.callsTo(method)).toHaveLength(times)
  for (const isActive of [false, true]) await phone.emit('appStateChange', { isActive })
  await expect.poll(() => phone.callsTo('App.removeListener')).toHaveLength(times)
}

android('who stays in WeChat after a share can share again', async ({ page, phone }) => {
  phone.answers['CapacitorWechat.share'] = () => new Promise(() => {})
  await openFeature(page, '自主登记')
  const sheet = page.getByRole('dialog', { name: '分享', exact: true })
  for (const times of [1, 2]) {
    await sheet.getByRole('button', { name: '微信好友' }).tap()
    await comeBack(phone, 'CapacitorWechat.share', times)
    await expect(sheet).toBeHidden()
    if (times === 1) await take(page, '自主登记')
  }
})

android('a card whose picture is gone is shared with another', async ({ page, phone }) => {
  const send = phone.answers['CapacitorHttp.request']
  phone.answers['CapacitorHttp.request'] = options =>
    options.method === 'GET' ? { status: 404, headers: {}, data: '' } : send?.(options)
  await openFeature(page, '自主登记')
  await topButton(page, '微信好友').tap()
  await expect
    .poll(() => phone.callsTo('CapacitorWechat.share'))
    .toMatchObject([{ thumbUrl: expect.stringMatching(/^data:image\/jpeg/) }])
})

android('a large payment code is made small enough for WeChat', async ({ page, phone }) => {
  const send = phone.answers['CapacitorHttp.request']
  const photo = { status: 200, headers: {}, data: await page.evaluate(drawNoise) }
  phone.answers['CapacitorHttp.request'] = options =>
    String(options.url).includes('/codes/') ? photo : send?.(options)
  await openFeature(page, '收付款')
  await take(page, '杂项', '收 款', '把收款码分享到微信')
  await expect(toast(page)).toHaveText('分享成功!')
  const [{ imageUrl } = {}] = phone.callsTo('CapacitorWechat.share')
  const [, jpeg = ''] = String(imageUrl).split('data:image/jpeg;base64,')
  const { length } = Buffer.from(jpeg, 'base64')
  expect(length).toBeGreaterThan(200_000)
  expect(length).toBeLessThan(500_000)
})

/** A JPEG of more than half a megabyte. */
function drawNoise() {
  const canvas = Object.assign(document.createElement('canvas'), { width: 1200, height: 1200 })
  const noise = new ImageData(canvas.width, canvas.height)
  for (const place of noise.data.keys()) noise.data[place] = Math.random() * 256
  canvas.getContext('2d')?.putImageData(noise, 0, 0)
  return canvas.toDataURL('image/jpeg').replace(/^.*,/, '')
}

for (const [app, method] of [
  ['微信支付', 'CapacitorWechat.sendPaymentRequest'],
  ['支付宝', 'Alipay.pay'],
] as const) {
  ios(`${app}: what may be paid is not paid again unasked`, async ({ page, phone }) => {
    phone.answers[method] = () => new Promise(() => {})
    await openHome(page)
    await take(page, ...shops['/health: appointment'].way)
    await topButtonWith(page, '去支付').tap()
    await topButton(page, app).tap()
    await comeBack(phone, method)
    await topButtonWith(page, '去支付').tap()
    await topButton(page, app).tap()
    await expect(page.getByText('确认再次提交?')).toBeVisible()
  })
}

android('what is paid after a second look at the app is shown as paid', async ({ page, phone }) => {
  const method = 'CapacitorWechat.sendPaymentRequest'
  phone.answers[method] = () => new Promise(() => {})
  await openHome(page)
  await take(page, ...shops['/certificates: order'].way)
  await page.getByRole('checkbox').check()
  await topButtonWith(page, '去支付').tap()
  await topButton(page, '微信支付').tap()
  await comeBack(phone, method)
  // Longer than the app gives the service to hear of the money.
  await page.waitForTimeout(6000)

  await phone.emit('appStateChange', { isActive: false })
  const [{ prepayId } = {}] = phone.callsTo(method)
  await page.request.post(`${phone.origin}/service/trades/${prepayId}`)
  await phone.emit('appStateChange', { isActive: true })
  await expect(topButtonWith(page, '去支付')).toBeHidden()
})

ios("who looks up a code keeps Alipay's own page", async ({ page, phone }) => {
  let answer = (_: object) => {}
  phone.answers['AppLauncher.canOpenUrl'] = () => ({ value: false })
  phone.answers['Alipay.pay'] = () => new Promise(resolve => (answer = resolve))
  await buyTextMessages(page)
  await topButton(page, '支付宝').tap()
  await expect.poll(() => phone.callsTo('Alipay.pay')).toHaveLength(1)
  for (const isActive of [false, true]) await phone.emit('appStateChange', { isActive })
  // Longer than the app waits for an answer once its user is back.
  await page.waitForTimeout(1500)
  answer({ resultStatus: '9000' })
  await expect(heading(page, '短信套餐充值')).toBeHidden()
})
