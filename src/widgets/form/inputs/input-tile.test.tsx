// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { ValueController } from '#/base/state/value-controller'
import { StringInputTile } from './input-tile'

afterEach(cleanup)

test.each([
  ['tel', '13800000001'],
  ['text', '１３８0000０００１'],
] as const)('wide digits in a row of the kind "%s" are held as %s', (keyboardType, held) => {
  const controller = new ValueController<string>()
  render(<StringInputTile label="手机" keyboardType={keyboardType} controller={controller} />)
  const field = screen.getByRole<HTMLInputElement>('textbox')
  fireEvent.change(field, { target: { value: '１３８0000０００１' } })
  fireEvent.blur(field)
  expect([controller.value, field.value]).toEqual([held, held])
})
