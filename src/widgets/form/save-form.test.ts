// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { UnsureError } from '#/api/client/api-exceptions'
import { confirm } from '#/widgets/overlays/dialogs'
import { saveForm } from './save-form'
import { useForm } from './use-form'

vi.mock('#/widgets/overlays/dialogs', () => ({ confirm: vi.fn(), showLoading: () => () => {} }))

test('what may have been paid is not collected again before the user has agreed to that', async () => {
  const { result } = renderHook(() => useForm<{ amount: number }>())
  const collect = vi.fn(async () => true)
  const save = vi.fn(async () => ({})).mockRejectedValueOnce(new UnsureError(undefined))
  const tap = () => act(() => saveForm(result.current, { beforeSave: collect, save }))

  await tap()
  vi.mocked(confirm).mockResolvedValueOnce(false).mockResolvedValueOnce(true)
  await tap()
  expect([collect.mock.calls.length, save.mock.calls.length]).toEqual([1, 1])
  expect([await tap(), await tap()]).toEqual([true, true])
  expect([save.mock.calls.length, vi.mocked(confirm).mock.calls.length]).toEqual([3, 2])
})
