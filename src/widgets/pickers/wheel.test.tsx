// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { Wheel } from './wheel'

afterEach(() => {
  cleanup()
  vi.useRealTimers()
})

const wheel = () => screen.getByRole('spinbutton')
const middle = () => wheel().getAttribute('aria-valuetext')

function turn(rows: number) {
  wheel().scrollTop += rows * 40
  fireEvent.scroll(wheel())
}

test('tells of what is turned into the middle, and of nothing that changes from outside', () => {
  const onChanged = vi.fn()
  const draw = (items: number[], value: number) => (
    <Wheel items={items} value={value} onChanged={onChanged} />
  )
  const { rerender } = render(draw([1, 2, 3, 4, 5], 2))
  expect(middle()).toBe('2')
  turn(1)
  fireEvent.scroll(wheel())
  turn(2)
  expect(onChanged.mock.calls).toEqual([[3], [5]])

  // A shorter month: the value goes along with the items.
  rerender(draw([3, 4], 4))
  fireEvent.scroll(wheel())
  expect(middle()).toBe('4')
  // The same items made anew leave the wheel where the user turned it.
  turn(-1)
  rerender(draw([3, 4], 4))
  expect(middle()).toBe('3')
  expect(onChanged).toHaveBeenCalledTimes(3)
})

test('comes to rest among the items that it has by then', () => {
  vi.useFakeTimers()
  const draw = (days: number[]) => <Wheel items={days} value={31} />
  const { rerender } = render(draw([30, 31]))
  fireEvent.scroll(wheel())
  rerender(draw([28, 29, 30, 31]))
  vi.runAllTimers()
  expect(wheel().scrollTop).toBe(3 * 40)
})

test('a value that is no longer offered stays until the wheel is turned', () => {
  const onChanged = vi.fn()
  render(<Wheel items={['甲', '乙']} value="丙" onChanged={onChanged} />)
  expect(middle()).toBe('甲')
  turn(1)
  turn(-1)
  expect(onChanged.mock.calls).toEqual([['乙'], ['甲']])
})

test('a looping wheel goes on with the first item behind the last', () => {
  const onChanged = vi.fn()
  render(<Wheel items={[0, 15, 30, 45]} value={45} isLooping onChanged={onChanged} />)
  turn(1)
  expect(onChanged).toHaveBeenLastCalledWith(0)
  turn(-2)
  expect(onChanged).toHaveBeenLastCalledWith(30)
})
