import { createElement } from 'react'
import { expect, test } from 'vitest'
import { pages, push, pushPage, setRoutes } from './navigator'

const Screen = () => null
const openPage = () => void pushPage(createElement(Screen))

test.each([
  ['back', '/all', () => pages.back()],
  ['on', '/messages', openPage],
] as const)(
  'a screen whose code comes late does not open once its user has gone %s',
  async (_, name, go) => {
    let arrive = (_: typeof Screen) => {}
    const code = new Promise<typeof Screen>(resolve => {
      arrive = resolve
    })
    setRoutes({ [name]: () => code }, () => Promise.reject())
    openPage()
    openPage()
    setTimeout(() => {
      go()
      arrive(Screen)
    })
    expect(await push(name)).toBeUndefined()
    expect(pages.page?.name).toBeUndefined()
  },
)

test('a screen whose code never comes holds up no other', async () => {
  const screens = { '/sms': () => new Promise<never>(() => {}), '/trains': async () => Screen }
  setRoutes(screens, () => Promise.reject())
  void push('/sms')
  void push('/trains')
  await expect.poll(() => pages.page?.name).toBe('/trains')
})
