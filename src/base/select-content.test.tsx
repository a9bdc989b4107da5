// @vitest-environment happy-dom
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { selectContent } from './select-content'

test('a second tap into a number leaves it selected, a later one sets the caret', () => {
  render(<input defaultValue="160" onFocus={selectContent} />)
  const field = screen.getByRole<HTMLInputElement>('textbox')
  const selectedAfterTap = (timeStamp: number) => {
    field.focus()
    field.setSelectionRange(0, 0)
    const click = new MouseEvent('click', { bubbles: true })
    fireEvent(field, Object.defineProperty(click, 'timeStamp', { value: timeStamp }))
    return field.value.slice(field.selectionStart ?? 0, field.selectionEnd ?? 0)
  }
  expect([5000, 5600, 9000].map(selectedAfterTap)).toEqual(['160', '160', ''])
})
