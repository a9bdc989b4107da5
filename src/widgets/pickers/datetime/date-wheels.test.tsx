// @vitest-environment happy-dom
import { render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { DateWheels } from './date-wheels'

test('a bound that moves past the date takes the wheels along, and what they show is reported', () => {
  const wheels = { pickMode: 'ymd', value: new Date(2024, 4, 25), onChanged: vi.fn() } as const
  const { rerender } = render(<DateWheels {...wheels} />)
  rerender(<DateWheels {...wheels} min={new Date(2024, 4, 20)} />)
  expect(wheels.onChanged).not.toHaveBeenCalled()

  rerender(<DateWheels {...wheels} min={new Date(2025, 1, 3)} />)
  const shown = screen.getAllByRole('spinbutton').map(wheel => wheel.getAttribute('aria-valuetext'))
  expect(shown).toEqual(['2025年', '02月', '03日'])
  expect(wheels.onChanged.mock.calls).toEqual([[new Date(2025, 1, 3)]])
})
