import { mkdir, writeFile } from 'node:fs/promises'
import { test as base, expect, type FileChooser, type Locator, type Page } from '@playwright/test'
import { preview } from 'vite'
import { signature } from '../../service/signature'
import { menuItem } from './find'
import { feature, take } from './way'

/** What the local service can be told; see service/next-answers.ts. */
type NextAnswer = Record<string, unknown> & { path?: string }

export class LocalService {
  constructor(readonly address: string) {}

  /** Spoils or delays the answers to come. */
  next = (answer: NextAnswer) => this.#post('next', answer)

  /** Has the data of home built anew before the app asks for it, which waits only three seconds. */
  async reset() {
    await this.#post('reset', {})
    await this.call('statistics/homedata', {}, 'U1001')
  }

  /** The code last sent to a number by text message, for "register" or "resetpwd". */
  async code(event: string, mobile: string): Promise<string> {
    const codes = await (await fetch(`${this.address}service/codes`)).json()
    return codes[`${event} ${mobile}`]
  }

  /** What a colleague does meanwhile: a store manager, unless another one is named. */
  async call(path: string, data: object, unicode = 'U1002') {
    const token = `token-${unicode}`
    const sign = signature({ data }, '0123456789abcdef', token)
    const body = JSON.stringify({ data })
    const answer = await fetch(`${this.address}api/v1/${path}`, {
      method: 'POST',
      headers: { sign, token },
      body,
    })
    return (await answer.json()).data
  }

  async #post(action: string, body: object) {
    await fetch(`${this.address}service/${action}`, { method: 'POST', body: JSON.stringify(body) })
  }
}

/** Each worker runs the built app with a service of its own, so that flows can run side by side. */
export const test = base.extend<{ service: LocalService }, { address: string }>({
  address: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the pattern
    async ({}, use, { workerIndex, project }) => {
      const server = await preview({ preview: { strictPort: false }, logLevel: 'warn' })
      const address = server.resolvedUrls?.local[0] ?? ''
      await use(address)
      const keys = await (await fetch(`${address}service/travelled-keys`)).text()
      await mkdir(project.outputDir, { recursive: true })
      await writeFile(`${project.outputDir}/travelled-keys-${workerIndex}.json`, keys)
      await server.close()
    },
    { scope: 'worker' },
  ],
  baseURL: ({ address }, use) => use(address),
  async context({ context }, use) {
    await context.addInitScript(tapLater, lookingFirst)
    await use(context)
  },
  async page({ page }, use) {
    lookInSight(page)
    await use(page)
  },
  service: [
    async ({ address }, use) => {
      const service = new LocalService(address)
      await service.reset()
      await use(service)
    },
    { auto: true },
  ],
})

export { expect }

/**
 * Covered pages and other tabs stay mounted, and load anew while nobody looks. What a flow looks for
 * by its name or text is never meant to be there.
 */
function lookInSight(page: Page) {
  const covered = '[data-covered]:not([data-uncovered])'
  const outOfSight = `:is(${covered}, [data-leaving], [role="tabpanel"][inert])`
  const inSight = page.locator(`:not(${outOfSight} *)`)
  const ways = ['getByAltText', 'getByLabel', 'getByPlaceholder', 'getByRole', 'getByText'] as const
  for (const way of ways) {
    const find: (...args: never[]) => Locator = page[way].bind(page)
    page[way] = (...args: never[]) => find(...args).and(inSight)
  }
}

/** In milliseconds. A flow taps as soon as something shows, which the app takes for a double tap. */
export const lookingFirst = 1000

/** To the app, each tap comes as much later as people take to look at what they tap. */
function tapLater(delay: number) {
  const putOff = (event: Event) =>
    Object.defineProperty(event, 'timeStamp', { value: event.timeStamp + delay })
  for (const type of ['pointerdown', 'mousedown', 'click']) {
    addEventListener(type, putOff, { capture: true })
  }
}

/** Opens the app as somebody does who has used it before, up to the sign-in. */
export async function openSignIn(page: Page) {
  await page.goto('/')
  await page.getByRole('button', { name: '同意' }).tap()
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible()
}

export async function signIn(page: Page, mobile = '13800000001', password = '123456') {
  await page.getByPlaceholder('请输入手机号').fill(mobile)
  await page.getByPlaceholder('请输入密码').fill(password)
  await page.getByRole('button', { name: '登 录' }).tap()
}

/** The stored profile of each account that has signed in. */
const profiles = new Map<string, string>()

/**
 * Opens the app as somebody who is signed in. The first time that is done by hand, and always on a
 * phone, which does not store it here.
 */
export async function openHome(page: Page, mobile = '13800000001') {
  const home = page.getByRole('navigation')
  const agree = page.getByRole('button', { name: '同意' })
  await page.addInitScript(profile => {
    if (profile) localStorage.profile_cache ??= profile
  }, profiles.get(mobile))
  await page.goto('/')
  await expect(home.or(agree)).toBeVisible()
  if (await agree.isVisible()) {
    await agree.tap()
    await signIn(page, mobile)
    await expect(home).toBeVisible()
    const profile = await page.evaluate(() => localStorage.profile_cache)
    if (profile) profiles.set(mobile, profile)
  }
}

/** Opens one of all features by its title. */
export async function openFeature(page: Page, title: string, mobile?: string) {
  await openHome(page, mobile)
  await take(page, ...feature(title))
}

/** Fills, from now on, with the `data` of each request to an endpoint. */
export function requestsTo(page: Page, path: string) {
  const sent: Record<string, unknown>[] = []
  page.on('request', request => {
    if (request.url().endsWith(`/api/v1/${path}`)) sent.push(request.postDataJSON().data)
  })
  return sent
}

/** Lets time pass, from now on, only as the flow tells `page.clock`. */
export const stopClock = (page: Page) => page.clock.pauseAt(Date.now() + 60_000)

/** Keeps back what is sent to an address, until the function that it gives is called. */
export async function holdBack(page: Page, address: string) {
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  await page.route(address, route => released.then(() => route.continue()))
  return release
}

/** What the last toast says. */
export function toast(page: Page) {
  return page.getByRole('status').last()
}

type Picked = Parameters<FileChooser['setFiles']>[0]

/** Gives the row or box that was tapped a picture from the album, or these files. */
export async function pickPhoto(page: Page, files: Picked = 'src/widgets/share/home.png') {
  const chooser = page.waitForEvent('filechooser')
  await menuItem(page, '从相册选').tap()
  await (await chooser).setFiles(files)
}
