import { expect, test, vi } from 'vitest'
import { apiClient } from '#/api/client/api-client'
import { jobUtils } from './job-utils'

const answers: Record<string, unknown> = {
  'baseinfo/index': { productunit: [{ code: 1001, name: '小时' }] },
  'employ/employlist': {
    list: [
      { employname: '保洁', type: 1, status: 1, sortid: 5, unit: 1001, usemin: 90 },
      { employname: '开荒', type: 1, status: 0, sortid: 9 },
      { employname: '月嫂', type: 0, status: 1, unit: 7 },
      { employname: '保姆', type: 0, status: 1 },
      { employname: '陪护', type: 0 },
      { employname: '月卡', type: 2, status: 1 },
      { employname: '其他', type: 7, status: 1 },
    ],
  },
  'baseinfo/skill': {
    list: [
      { skillname: '川菜', groupcode: '*' },
      { skillname: '开车', groupcode: 'A1, *,B2' },
    ],
  },
}
vi.spyOn(apiClient, 'post').mockImplementation(async path => ({ data: answers[path] }))

test('offers the jobs on sale by type, the largest sort id first, then by pinyin', async () => {
  const names = async (list: keyof typeof jobUtils) =>
    ((await jobUtils[list]()) as { name: string }[]).map(({ name }) => name).join(' ')
  expect(await names('periodJobs')).toBe('保姆 月嫂')
  expect(await names('timesJobs')).toBe('保洁')
  expect(await names('suiteJobs')).toBe('月卡')
  expect(await names('allTimesJobs')).toBe('开荒 保洁')
  expect(await names('allJobs')).toBe('开荒 保洁 保姆 陪护 其他 月卡 月嫂')
})

test('gives jobs their unit and skills the codes of their jobs', async () => {
  const [cleaning] = await jobUtils.timesJobs()
  expect(cleaning).toMatchObject({ unit: { name: '小时' }, duration: 1.5 })
  expect((await jobUtils.skills()).map(({ jobs }) => jobs)).toEqual([[], ['A1', 'B2']])
})
