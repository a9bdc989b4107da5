// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { selectContent } from './select-content'
import { nextTask } from './tasks/next-task'

afterEach(cleanup)

function focusedField() {
  let start = 0
  render(
    <input
      defaultValue="160"
      onFocus={event => {
        start = event.timeStamp
        selectContent(event)
      }}
    />,
  )
  const field = screen.getByRole<HTMLInputElement>('textbox')
  field.focus()
  const selected = () => field.value.slice(field.selectionStart ?? 0, field.selectionEnd ?? 0)
  return { field, start, selected }
}

test('a second tap into a number leaves it selected, a later one sets the caret', async () => {
  const { field, start, selected } = focusedField()
  const selectedAfterTap = async (pause: number) => {
    const click = new MouseEvent('click', { bubbles: true })
    fireEvent(field, Object.defineProperty(click, 'timeStamp', { value: start + pause }))
    // Only behind the click, as in WebKit.
    field.setSelectionRange(0, 0)
    await nextTask()
    return selected()
  }
  expect(await selectedAfterTap(5)).toBe('160')
  expect(await selectedAfterTap(600)).toBe('160')
  expect(await selectedAfterTap(2000)).toBe('')
})

test('who comes back from another app goes on typing where they were', () => {
  const { field, selected } = focusedField()
  field.setSelectionRange(3, 3)
  fireEvent(window, new FocusEvent('blur'))
  fireEvent.focus(field)
  expect(selected()).toBe('')
})
