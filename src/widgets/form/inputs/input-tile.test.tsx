// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { ValueController } from '#/base/state/value-controller'
import { StringInputTile } from './input-tile'

afterEach(cleanup)

const pasted = '\u202d１３８ 0000 ０００１\u202c'

test.each([
  ['tel', '13800000001'],
  ['text', pasted],
] as const)('a pasted number in a row of the kind "%s" is held as %s', (keyboardType, held) => {
  const controller = new ValueController<string>()
  render(<StringInputTile label="手机" keyboardType={keyboardType} controller={controller} />)
  const field = screen.getByRole<HTMLInputElement>('textbox')
  fireEvent.change(field, { target: { value: pasted } })
  fireEvent.blur(field)
  expect([controller.value, field.value]).toEqual([held, held])
})
