// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { changes } from '#/api/client/changes'
import { PagedList } from '#/common/loading/paged-list'
import { PagedListView } from './paged-list-view'

test('after a lost answer no list says that it is empty before it has been told so', async () => {
  const load = vi
    .fn()
    .mockResolvedValueOnce({ list: [] })
    .mockRejectedValueOnce(new Error())
    .mockReturnValue(new Promise(() => {}))
  const records = new PagedList({ load, keyOf: (_, place) => place, on: ['finances'] })
  render(
    <PagedListView list={records} placeholder="暂无记录">
      {() => null}
    </PagedListView>,
  )
  await screen.findByText('暂无记录')
  await act(async () => {
    changes.discard('finances')
    await records.follow()
  })
  await act(async () => screen.getByText('请重试').click())
  expect(screen.queryByText('暂无记录')).toBeNull()
})
