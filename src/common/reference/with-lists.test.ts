import { expect, test, vi } from 'vitest'
import { withCode } from '#/models/values/codes'
import { withLists } from './with-lists'

const make = ({ jobs }: { jobs?: readonly { code: string; name: string }[] }) => ({
  code: 'J1',
  name: withCode(jobs, 'J1')?.name.trim(),
})

test('a list that is here is waited for; one on its way leaves its name blank for now', async () => {
  const show = vi.fn()
  const jobs = [{ code: 'J1', name: '月嫂' }]
  expect(await withLists({ jobs: async () => jobs }, make, show)).toEqual({
    code: 'J1',
    name: '月嫂',
  })
  expect(show).not.toHaveBeenCalled()

  const slow = () => new Promise<typeof jobs>(resolve => setTimeout(() => resolve(jobs), 30))
  expect(await withLists({ jobs: slow }, make, show)).toEqual({ code: 'J1', name: '月嫂' })
  expect(show.mock.calls).toEqual([[{ code: 'J1', name: '' }]])
})

test('a list that fails costs only its own name', async () => {
  const drafts: unknown[] = []
  const call = withLists(
    { jobs: () => Promise.reject(new Error('offline')), tags: async () => ['VIP'] },
    lists => lists,
    draft => drafts.push({ ...draft }),
  )
  await expect(call).rejects.toThrow('offline')
  expect(drafts).toEqual([{ tags: ['VIP'] }])
})
