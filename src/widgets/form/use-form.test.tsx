// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { IntInputTile } from './inputs/input-tile'
import { saveForm } from './save-form'
import { useForm } from './use-form'

afterEach(cleanup)

function Order() {
  const { rows, values, isChanged } = useForm<{ count: number }>({ count: 2 })
  return (
    <>
      <IntInputTile label="数量" controller={rows.count} />
      <output>{`${(values.count ?? 0) * 50} ${isChanged}`}</output>
    </>
  )
}

test('a total follows the keys, and typing the first value again is no change', () => {
  render(<Order />)
  const totals = ['3', '', '2'].map(value => {
    fireEvent.change(screen.getByRole('textbox'), { target: { value } })
    return screen.getByRole('status').textContent
  })
  expect(totals).toEqual(['150 true', '0 true', '100 false'])
})

test('two taps save once, and what was saved counts as unchanged', async () => {
  const { result } = renderHook(() => useForm<{ name: string; remark: string }>())
  act(() => result.current.set({ remark: '' }))
  expect(result.current.isChanged).toBe(false)

  const save = vi.fn(async (_: { name: string }) => ({}))
  const tap = () => saveForm(result.current, { checks: { name: '请输入姓名' }, save })
  expect(await tap()).toBe(false)
  act(() => result.current.set({ name: '王芳' }))
  await act(async () => expect(await Promise.all([tap(), tap()])).toEqual([true, false]))
  expect([save.mock.calls.length, result.current.isChanged]).toEqual([1, false])
})

test('a save leaves alone what colleagues have changed in other rows meanwhile', async () => {
  const loadStored = async () => ({ name: '王芳芳', mobile: '139', remark: undefined })
  const first = { name: '王芳', mobile: '138', remark: '急' }
  const { result } = renderHook(() => useForm<Partial<typeof first>>(first, loadStored))
  act(() => result.current.set({ mobile: '137' }))
  const save = vi.fn(async (_: Partial<typeof first>) => ({}))
  await act(() => saveForm(result.current, { save }))
  expect(save).toHaveBeenCalledWith({ name: '王芳芳', mobile: '137', remark: undefined })
})
