import { expect, test, vi } from 'vitest'
import { untilBack } from './until-back'

type State = { isActive: boolean }
const app = vi.hoisted(() => ({ tell: (_: State) => {} }))
vi.mock('@capacitor/app', () => ({
  App: {
    async addListener(_: string, listener: typeof app.tell) {
      app.tell = listener
      return { remove() {} }
    },
  },
}))

const away = { isActive: false }
const back = { isActive: true }

test.each([
  { after: 'staying there', states: [away], isOver: false },
  { after: 'coming back', states: [away, back], isOver: true },
  { after: 'the question whether to open the app', states: [away, back, away], isOver: false },
  { after: 'the question, and coming back', states: [away, back, away, back], isOver: true },
  { after: 'a dialog that only lay over this app', states: [back], isOver: false },
])('after $after the wait for an app that never answers is over: $isOver', async given => {
  vi.useFakeTimers()
  const over = vi.fn()
  void untilBack(() => new Promise(() => {})).then(over)
  for (const state of given.states) {
    app.tell(state)
    await vi.advanceTimersByTimeAsync(500)
  }
  await vi.advanceTimersByTimeAsync(60_000)
  vi.useRealTimers()
  expect(over).toHaveBeenCalledTimes(given.isOver ? 1 : 0)
})

test('an answer that comes just after the user counts', async () => {
  const refused = untilBack(async () => {
    app.tell(away)
    app.tell(back)
    await new Promise(resolve => setTimeout(resolve))
    throw new Error('cancelled')
  })
  await expect(refused).rejects.toThrow('cancelled')
})
