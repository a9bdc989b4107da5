// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { UnsureError } from '#/api/client/api-exceptions'
import { DoubleInputTile, IntInputTile } from './inputs/input-tile'
import { useSave } from './save-form'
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
  const save = vi.fn(async (_: { name: string }) => ({}))
  const { result } = renderHook(() => {
    const form = useForm<{ name: string; remark: string }>()
    return { form, tap: useSave(form, { checks: { name: '请输入姓名' }, save }) }
  })
  act(() => result.current.form.set({ remark: '' }))
  expect(result.current.form.isChanged).toBe(false)

  const { tap } = result.current
  expect(await tap()).toBe(false)
  act(() => result.current.form.set({ name: '王芳' }))
  await act(async () => expect(await Promise.all([tap(), tap()])).toEqual([true, false]))
  expect([save.mock.calls.length, result.current.form.isChanged]).toEqual([1, false])
})

test('a save leaves alone what colleagues have changed in other rows meanwhile', async () => {
  const loadStored = async () => ({ name: '王芳芳', mobile: '139', remark: undefined })
  const first = { name: '王芳', mobile: '138', remark: '急' }
  const save = vi.fn(async (_: Partial<typeof first>) => ({}))
  const { result } = renderHook(() => {
    const form = useForm<Partial<typeof first>>(first, loadStored)
    return { form, tap: useSave(form, { save }) }
  })
  act(() => result.current.form.set({ mobile: '137' }))
  await act(result.current.tap)
  expect(save).toHaveBeenCalledWith({ name: '王芳芳', mobile: '137', remark: undefined })
})

test('what is corrected back after a lost answer is sent, and not what got stored', async () => {
  const lost = new UnsureError(undefined, { path: '', content: {} })
  const save = vi.fn(async (_: object) => ({})).mockRejectedValueOnce(lost)
  const { result } = renderHook(() => {
    const form = useForm({ wage: 9600, name: '王芳' }, async () => ({
      wage: 96000,
      name: '王芳芳',
    }))
    return { form, tap: useSave(form, { save }) }
  })
  act(() => result.current.form.set({ wage: 96000 }))
  await act(result.current.tap)
  act(() => result.current.form.set({ wage: 9600 }))
  await act(result.current.tap)
  expect(save).toHaveBeenLastCalledWith({ wage: 9600, name: '王芳芳' })
})

interface Refund {
  amount: number
  hours: number
}

function Refunding({ save }: { save: (values: Partial<Refund>) => Promise<object> }) {
  const form = useForm<Refund>({ amount: 5 })
  const checks = {
    hours: (hours = 0, { amount = 0 }: Partial<Refund>) => amount > 9 && !hours && '?',
  }
  const submit = useSave(form, { checks, save })
  return (
    <>
      <DoubleInputTile label="金额" controller={form.rows.amount} />
      <DoubleInputTile
        label="时长"
        controller={form.rows.hours}
        formatter={hours => String(Math.ceil(hours * 2) / 2)}
      />
      <button type="button" onClick={submit}>
        保存
      </button>
    </>
  )
}

test('a row is marked as long as an empty one would be refused', () => {
  render(<Refunding save={vi.fn()} />)
  const type = (value: string) =>
    fireEvent.change(screen.getByLabelText('金额'), { target: { value } })
  const isMarked = () => !!screen.queryByRole('img', { name: '必填' })
  expect(isMarked()).toBe(false)
  type('10')
  expect(isMarked()).toBe(true)
  type('8')
  expect(isMarked()).toBe(false)
})

test('a text that is no number stops the save, and a number is saved as its row shows it', async () => {
  const save = vi.fn(async (_: Partial<Refund>) => ({}))
  render(<Refunding save={save} />)
  const amount = screen.getByLabelText('金额')
  const hours = screen.getByLabelText('时长')
  const tap = () => act(async () => fireEvent.click(screen.getByText('保存')))
  fireEvent.change(amount, { target: { value: '500，5' } })
  await tap()
  expect(save).not.toHaveBeenCalled()
  fireEvent.change(amount, { target: { value: '' } })
  // The button of a phone takes no focus from the row.
  act(() => hours.focus())
  fireEvent.change(hours, { target: { value: '1.2' } })
  await tap()
  expect(save).toHaveBeenCalledWith({ amount: undefined, hours: 1.5 })
})
