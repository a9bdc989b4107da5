// @vitest-environment happy-dom
import { act, fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { apiClient } from '#/api/client/api-client'
import { pages } from '#/common/navigation/navigator'
import { financeUtils } from '#/common/reference/finance-utils'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { profileUtils } from '#/common/session/profile-utils'
import { PayType, TargetType } from '#/models/money/subject'
import { PageHost } from '#/widgets/frame/stack/page-host'
import { pay4Auntie } from './pay4'

test('money for an auntie goes through the store of that moment, on her part of a contract', async () => {
  profileUtils.profile.store = { id: 1, name: '总店' }
  vi.spyOn(financeUtils, 'getAccounts').mockImplementation(async id => [
    { code: `A${id}`, name: '现金' },
  ])
  vi.spyOn(financeUtils, 'subjects').mockResolvedValue([
    { code: '1', name: '管理费', payType: PayType.receipt, targetType: TargetType.auntie },
    { code: '2', name: '退押金', payType: PayType.payment, targetType: TargetType.customer },
    { code: '3', name: '其他', payType: PayType.payment, targetType: TargetType.general },
  ])
  const post = vi.spyOn(apiClient, 'post').mockResolvedValue({ code: 1, data: {} })
  pages.push('page', <main />)
  render(<PageHost />)

  const booked = pay4Auntie(PayType.payment, [
    { unicode: 'Y1', name: '王芳', contractUnicode: 'H1', contractAuntieId: 7 },
    { unicode: 'Y2', name: '李梅', contractUnicode: 'H1', contractAuntieId: 8 },
  ])
  fireEvent.click(await screen.findByRole('menuitem', { name: '李梅' }))
  await screen.findByRole('button', { name: '付款' })
  await act(async () => {
    profileNotifier.currentStore = { id: 2, name: '分店' }
  })
  const pay = await screen.findByRole('button', { name: '付款' })
  await act(async () => fireEvent.click(pay))

  await booked
  expect(post.mock.calls.map(([, data]) => data)).toEqual([
    {
      typecode: '3',
      accountcode: 'A2',
      totalmoney: 1,
      inout: 2,
      type: 1,
      unicode: 'Y2',
      contractunicode: 'H1',
      contractauntieid: 8,
    },
  ])
})
