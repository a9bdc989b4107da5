// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { apiClient } from '#/api/client/api-client'
import { pages } from '#/common/navigation/navigator'
import { PageHost } from '#/widgets/frame/stack/page-host'
import { showKeyedListPicker } from '#/widgets/pickers/keyed-list-picker'
import { AccountEditor } from './account-editor'

vi.mock('#/widgets/pickers/keyed-list-picker')
vi.mock('#/widgets/media/media-thumb')

const account = {
  code: 'A1',
  name: '微信',
  enabled: true,
  qrcodeImageUrl: 'https://files.example/a1.png',
  stores: [1, 2, 3].map(id => ({ id, name: `${id}店`, enabled: id !== 3 })),
}

const tap = (name: string | RegExp) =>
  act(async () => fireEvent.click(screen.getByRole('button', { name })))

afterEach(() => {
  cleanup()
  for (const layer of pages.layers) pages.remove(layer)
})

test.each<[string, (chosen: readonly unknown[]) => unknown[], object]>([
  ['the same stores in another order', chosen => [...chosen].reverse(), { bindstore: 0 }],
  ['one store less', chosen => chosen.slice(1), { bindstore: 1, storelist: '2' }],
  ['one for another', ([first]) => [first, account.stores[2]], { bindstore: 1, storelist: '1,3' }],
  ['no store at all', () => [], { bindstore: 1 }],
])('an account saved with %s changes nothing else', async (_, choose, stores) => {
  const post = vi.spyOn(apiClient, 'post').mockResolvedValue({ code: 1, data: {} })
  vi.mocked(showKeyedListPicker).mockImplementation(async ({ selectedItems = [] }) =>
    choose(selectedItems),
  )
  pages.push('page', <AccountEditor account={account} />)
  render(<PageHost />)

  await tap(/适用门店/)
  await tap('保 存')
  expect(post.mock.lastCall?.[1]).toEqual({
    accountcode: 'A1',
    accountname: '微信',
    status: 1,
    ...stores,
  })
})
