// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen, within } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { DateRange } from '#/base/dates/date-range'
import { formatYMD } from '#/base/dates/dates'
import { pages } from '#/common/navigation/navigator'
import { PageHost } from '#/widgets/frame/stack/page-host'
import { pickShownDays, showDateRangePicker } from './date-range-picker'

// Pins today to 21 May 2024 (months count from 0), which the default range and a missing end are
// derived from.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2024, 4, 21, 10), toFake: ['Date'] })
  render(<PageHost />)
})

afterEach(() => {
  cleanup()
  vi.useRealTimers()
  for (const layer of pages.layers) pages.remove(layer)
})

/**
 * Both halves have wheels of the same names, so the wheel is looked up inside its labelled group.
 * Rows are 35 pixels high here; negative ones go back to earlier items.
 */
function turn(half: '开始日期' | '结束日期', wheel: '年' | '月' | '日', rows: number) {
  const element = within(screen.getByRole('group', { name: half })).getByLabelText(wheel)
  element.scrollTop += rows * 35
  fireEvent.scroll(element)
}

/** What "确定" gives after some turning, such as "2024-05-21 2025-05-21". */
async function pick(options: Parameters<typeof showDateRangePicker>[0], turning = () => {}) {
  // The promise is kept and awaited only after the click, since it does not settle while the popup
  // is open.
  let picking: ReturnType<typeof showDateRangePicker> | undefined
  act(() => {
    picking = showDateRangePicker(options)
  })
  turning()
  fireEvent.click(screen.getByRole('button', { name: '确定' }))
  const result = await picking
  const { start, end } = (result as { data: DateRange }).data
  return `${formatYMD(start)} ${formatYMD(end) ?? '至今'}`
}

/**
 * The time makes the text parse as local midnight; a bare date would be read as UTC.
 */
const day = (text: string) => new Date(`${text} 00:00`)
const june = { start: day('2024-06-10'), end: day('2024-06-20') }

// The end is fitted first, then the start is held at or before it. With a bound of 1 July, the end
// of 20 June moves up to 1 July and takes the start with it. A missing end that may not stay open
// becomes today, 21 May, raised to the start on 10 June.
test.each([
  ['nothing was chosen yet', {}, '2024-05-21 2025-05-21'],
  [
    'the range lies before the bounds',
    { range: june, minDate: day('2024-07-01') },
    '2024-07-01 2024-07-01',
  ],
  [
    'it starts after its end',
    { range: { start: day('2024-07-01'), end: june.end } },
    '2024-06-20 2024-06-20',
  ],
  ['its end is open', { range: { start: june.start }, allowInfinity: true }, '2024-06-10 至今'],
  ['its end may not be open', { range: { start: june.start } }, '2024-06-10 2024-06-10'],
])('confirmed untouched, it is what the wheels show: %s', async (_, options, range) => {
  expect(await pick(options)).toBe(range)
})

// The end goes from 20 to 12, the start from 10 to 15, which pushes the end to 15. Moving the
// start back to 12 leaves the end at 15.
test('the end goes along with a start behind it, and does not come back', async () => {
  const turning = () => {
    turn('结束日期', '日', -8)
    turn('开始日期', '日', 5)
    turn('开始日期', '日', -3)
  }
  expect(await pick({ range: june }, turning)).toBe('2024-06-12 2024-06-15')
})

test('the days that a list shows may move past their end, and cannot be emptied', async () => {
  let picking: ReturnType<typeof pickShownDays> | undefined
  act(() => {
    picking = pickShownDays({ range: june })
  })
  expect(screen.queryByRole('button', { name: '清空' })).toBeNull()
  turn('开始日期', '月', 1)
  fireEvent.click(screen.getByRole('button', { name: '确定' }))
  expect(await picking).toEqual({ start: day('2024-07-10'), end: day('2024-07-10') })
})

// There is no day wheel, so the 31st is not carried over to June; the end lands on the start's own
// day, the earliest the range permits.
test('an end of months may lie in the month of the start', async () => {
  const turning = () => turn('结束日期', '月', -1)
  const range = { start: june.start, end: day('2024-07-31') }
  expect(await pick({ range, pickMode: 'ym', allowInfinity: true }, turning)).toBe(
    '2024-06-10 2024-06-10',
  )
})
