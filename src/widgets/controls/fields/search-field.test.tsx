// @vitest-environment happy-dom
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { SearchField } from './search-field'

test('a phone number is found as it was pasted, and a name with the blanks inside it', () => {
  const search = vi.fn()
  render(<SearchField hintText="姓名或手机号" onSubmitted={search} />)
  for (const value of ['138 0000 0001', '023-6300 0001', ' Maria Santos ']) {
    fireEvent.input(screen.getByRole('searchbox'), { target: { value } })
    fireEvent.click(screen.getByRole('button', { name: '搜索' }))
  }
  expect(search.mock.calls).toEqual([['13800000001'], ['023-63000001'], ['Maria Santos']])
})
