import { expect, test, vi } from 'vitest'
import { apiClient } from '#/api/client/api-client'
import { staffUtils } from './staff-utils'

const list = [
  { unicode: 'U1', truename: '周雅琴', masterstatus: 9 },
  { truename: '无编号', masterstatus: 0 },
  { unicode: 'U2', truename: '刘桂芳', masterstatus: 20 },
  { unicode: 'U3', truename: '陈志远', masterstatus: 1 },
]
vi.spyOn(apiClient, 'post').mockResolvedValue({ data: { list } })

test('offers the staff by pinyin, and a row without a code costs only itself', async () => {
  const names = async (list: keyof typeof staffUtils) =>
    (await staffUtils[list]()).map(({ name }) => name).join(' ')
  expect(await names('all')).toBe('陈志远 刘桂芳 周雅琴')
  expect(await names('allStaffs')).toBe('陈志远 周雅琴')
})
