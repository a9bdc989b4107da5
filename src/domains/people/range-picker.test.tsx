// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { pages } from '#/common/navigation/navigator'
import { unlimited } from '#/models/values/age-salary-ranges'
import { PageHost } from '#/widgets/frame/stack/page-host'
import { showAgeRangePicker, showSalaryRangePicker } from './range-picker'

const ages = Array.from({ length: 41 }, (_, index) => 20 + index)
const salaries = Array.from({ length: 20 }, (_, index) => index * 500)

afterEach(() => {
  cleanup()
  for (const layer of pages.layers) pages.remove(layer)
})

interface Case {
  value?: { min: number; max: number }
  /** How many rows the first wheel is turned by. */
  rows?: number
  typed?: string
}

async function pick(
  show: typeof showAgeRangePicker | typeof showSalaryRangePicker,
  choices: number[],
  { value, rows, typed }: Case,
) {
  render(<PageHost />)
  let picking: ReturnType<typeof show> | undefined
  act(() => {
    picking = show({ choices, value })
  })
  const [first] = screen.getAllByRole('spinbutton') as [HTMLElement]
  if (rows) {
    first.scrollTop += rows * 40
    fireEvent.scroll(first)
  }
  if (typed) fireEvent.change(screen.getByRole('textbox'), { target: { value: typed } })
  fireEvent.click(screen.getByRole('button', { name: '确定' }))
  return ((await picking) as { data: unknown }).data
}

test.each<[Case, number, number]>([
  [{}, 0, 20],
  [{ value: { min: 30, max: 65 } }, 30, 65],
  [{ value: { min: 20, max: 40 }, rows: 13 }, 33, 40],
  [{ value: { min: 20, max: 30 }, rows: 13 }, 33, 35],
  [{ value: { min: 20, max: unlimited }, rows: 13 }, 33, unlimited],
  [{ value: { min: 20, max: 40 }, rows: 13, typed: '25-45岁' }, 25, 45],
  [{ typed: '不限' }, 0, unlimited],
])('ages: %o gives %i to %i', async (given, min, max) => {
  expect(await pick(showAgeRangePicker, ages, given)).toEqual({ min, max })
})

test.each<[Case, object | undefined]>([
  [{}, { min: 0, max: 500 }],
  [
    { value: { min: 2000, max: 2500 }, rows: 2 },
    { min: 3000, max: 3500 },
  ],
  [
    { value: { min: 2000, max: 8000 }, rows: 2 },
    { min: 3000, max: 8000 },
  ],
  [{ typed: '面议' }, { min: 0, max: unlimited }],
  [{ typed: '３０００～5000' }, { min: 3000, max: 5000 }],
  [{ typed: '看情况' }, undefined],
])('salaries: %o gives %o', async (given, range) => {
  expect(await pick(showSalaryRangePicker, salaries, given)).toEqual(range)
})

test('numbers that are no range keep the popup open until they are corrected', async () => {
  render(<PageHost />)
  let picking: ReturnType<typeof showSalaryRangePicker> | undefined
  act(() => {
    picking = showSalaryRangePicker({ choices: salaries })
  })
  for (const value of ['6千-8千', '6000-8000']) {
    fireEvent.change(screen.getByRole('textbox'), { target: { value } })
    fireEvent.click(screen.getByRole('button', { name: '确定' }))
  }
  expect(await picking).toEqual({ action: 'confirm', data: { min: 6000, max: 8000 } })
})
