// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { UnsureError } from '#/api/client/api-exceptions'
import { sendings } from '#/api/client/sendings'
import { showToast } from '#/common/navigation/toast'
import { Media } from '#/common/uploads/media'
import { checkForm, useSave } from './save-form'
import { useForm } from './use-form'

vi.mock('#/common/navigation/toast', () => ({ showToast: vi.fn() }))
vi.mock('#/widgets/overlays/dialogs', () => ({ showLoading: () => () => {} }))

test('what may have been paid is not collected again before the user has agreed to that', async () => {
  const collect = vi.fn(async () => true)
  const sending = { path: 'pay', content: {} }
  const save = vi.fn(async () => ({})).mockRejectedValueOnce(new UnsureError(undefined, sending))
  const ask = vi.fn(async () => true).mockResolvedValueOnce(false)
  sendings.askWith(ask)
  const { result } = renderHook(() => useSave(useForm(), { beforeSave: collect, save }))
  const tap = () => act(result.current)

  await tap()
  await tap()
  expect([collect.mock.calls.length, save.mock.calls.length]).toEqual([1, 1])
  expect([await tap(), await tap()]).toEqual([true, true])
  expect([save.mock.calls.length, ask.mock.calls.length]).toEqual([3, 2])
})

test('a text that is no number is not called a missing one', async () => {
  const { result } = renderHook(() => useForm<{ amount: number }>())
  result.current.rows.amount.mistake = '金额: 请输入数字'
  expect(checkForm(result.current, { amount: '请输入金额' })).toBe(false)
  expect(showToast).toHaveBeenLastCalledWith('金额: 请输入数字', expect.anything())
})

test('a photo on its way holds the save without a check for it, unless the form has its own', async () => {
  const save = vi.fn(async () => ({}))
  const photos = [Media.upload(new File([], '1.jpg'))]
  const isSaved = (checks?: { photos: () => false }) =>
    act(renderHook(() => useSave(useForm({ photos }), { checks, save })).result.current)
  expect(await isSaved()).toBe(false)
  expect(save).not.toHaveBeenCalled()
  // The row is hidden, and not sent.
  expect(await isSaved({ photos: () => false })).toBe(true)
})
