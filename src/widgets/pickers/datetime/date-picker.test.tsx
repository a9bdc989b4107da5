// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { format } from '#/base/dates/dates'
import { pages } from '#/common/navigation/navigator'
import { PageHost } from '#/widgets/frame/stack/page-host'
import { showDateTimePicker } from './date-picker'

const at = (text: string) => new Date(text)

// Only `Date` is faked, so "now" stands still at 10:07 while real timers go on working.
beforeEach(() => {
  vi.useFakeTimers({ now: at('2024-05-21 10:07'), toFake: ['Date'] })
  render(<PageHost />)
})

afterEach(() => {
  cleanup()
  vi.useRealTimers()
  // The page stack is shared by the whole module, so a layer left open would show up in the next
  // test.
  for (const layer of pages.layers) pages.remove(layer)
})

const workingHours = {
  minDateTime: at('2024-05-20 06:00'),
  hourTicks: [6, 7, 8, 9, 10, 11, 12],
  minuteTicks: [0, 30],
}

// 10:15 and 05:30 are off the ticks and must survive all the same. With no record, 10:07 falls
// back to the 10:00 tick.
test.each([
  ['nothing yet, so it starts on what is offered', undefined, 0, '2024-05-21 10:00'],
  ['a quarter of an hour', at('2024-05-22 10:15'), 0, '2024-05-22 10:15'],
  [
    'a quarter of an hour, and another day is picked',
    at('2024-05-22 10:15'),
    1,
    '2024-05-23 10:15',
  ],
  ['a day that is over', at('2024-03-02 05:30'), 0, '2024-03-02 05:30'],
])('a wheel keeps what the record holds: %s', async (_, datetime, days, expected) => {
  let picking: ReturnType<typeof showDateTimePicker> | undefined
  act(() => {
    picking = showDateTimePicker({ pickMode: 'ymdhm', ...workingHours, datetime })
  })
  const wheel = screen.getByLabelText('日')
  // A row is 40 pixels high, so one day moves the wheel from the 22nd to the 23rd.
  wheel.scrollTop += days * 40
  fireEvent.scroll(wheel)
  fireEvent.click(screen.getByRole('button', { name: '确定' }))
  const result = await picking
  expect(format((result as { data: Date }).data, 'yyyy-MM-dd HH:mm')).toBe(expected)
})
