import { expect, test, vi } from 'vitest'
import { todoApi } from '#/api/todo-api'
import { addDays, today } from '#/base/dates/dates'
import { CalendarController } from './calendar-controller'

const sunday = addDays(today(), 7 - today().getDay())
const monday = addDays(sunday, 1)

/** Sunday of the next week has a to-do, no other day has. */
async function opened() {
  vi.spyOn(todoApi, 'summaries').mockResolvedValue({ list: [{ date: sunday, total: 1 }] })
  vi.spyOn(todoApi, 'todos').mockResolvedValue({ list: [{ comment: '回访' }] })
  const calendar = new CalendarController()
  await calendar.reload()
  return { calendar, turn: () => calendar.setPage({ format: 'week', focus: sunday }) }
}

test('of two quick taps the last wins, also when the first is answered later', async () => {
  const { calendar, turn } = await opened()
  await turn()
  await Promise.all([calendar.select(sunday), calendar.select(monday)])
  expect(calendar.state.shown).toEqual({ day: monday, todos: [] })
})

test('a day tapped before its count has arrived is shown, and follows a save', async () => {
  const { calendar, turn } = await opened()
  await Promise.all([turn(), calendar.select(sunday)])
  expect(calendar.state.shown).toEqual({ day: sunday, todos: [{ comment: '回访' }] })

  vi.mocked(todoApi.todos).mockResolvedValue({ list: [{ comment: '续签' }] })
  await calendar.reload()
  expect(calendar.state.shown).toEqual({ day: sunday, todos: [{ comment: '续签' }] })
})

test('the list does not wait for ever when its week could not be counted and was left', async () => {
  vi.spyOn(todoApi, 'summaries').mockResolvedValue({}).mockRejectedValueOnce(new Error('offline'))
  vi.spyOn(todoApi, 'todos').mockResolvedValue({ list: [{ comment: '回访' }] })
  const calendar = new CalendarController()
  await calendar.reload()
  await calendar.setPage({ format: 'week', focus: sunday })
  expect(calendar.state.shown).toEqual({ day: today(), todos: [{ comment: '回访' }] })
})

test('a day is shown that is tapped after its page could not be counted', async () => {
  const { calendar, turn } = await opened()
  vi.mocked(todoApi.summaries).mockRejectedValueOnce(new Error('offline'))
  await turn()
  await calendar.select(sunday)
  expect(calendar.state.shown).toEqual({ day: sunday, todos: [{ comment: '回访' }] })
})
