// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { pages } from '#/common/navigation/navigator'
import { districtUtils } from '#/common/reference/district-utils'
import { type District, formatDistricts } from '#/models/places/district'
import { PageHost } from '#/widgets/frame/stack/page-host'
import { showDistrictsPicker } from './districts-picker'

const area = (id: number, name: string, parentId = 0): District => ({ id, name, parentId })
const [beijing, guangdong] = [area(11, '北京市'), area(44, '广东省')]
const guangzhou = area(4401, '广州市', 44)
const open = area(0, '请选择')

let answers: Record<number, () => Promise<District[]>>

beforeEach(() => {
  answers = {
    0: async () => [beijing, guangdong],
    11: async () => [],
    44: async () => [guangzhou],
  }
  vi.spyOn(districtUtils, 'getDistricts').mockImplementation(
    async (id = 0) => answers[id]?.() ?? [],
  )
  render(<PageHost />)
})

afterEach(() => {
  cleanup()
  for (const layer of pages.layers) pages.remove(layer)
})

const wheels = () =>
  screen.getAllByRole('spinbutton').map(wheel => wheel.getAttribute('aria-valuetext'))

async function turnToGuangdong() {
  const [provinces] = (await screen.findAllByRole('spinbutton')) as [HTMLElement]
  provinces.scrollTop = 40
  fireEvent.scroll(provinces)
}

const confirm = () => fireEvent.click(screen.getByRole('button', { name: '确定' }))

test('"确定" waits for the cities of a province just turned to', async () => {
  let arrive = (_: District[]) => {}
  answers[44] = () => new Promise(resolve => (arrive = resolve))
  let result: unknown
  await act(async () => void showDistrictsPicker({}).then(given => (result = given)))
  await turnToGuangdong()
  confirm()
  await vi.waitFor(() => expect(districtUtils.getDistricts).toHaveBeenLastCalledWith(44))
  expect(result).toBeUndefined()
  arrive([guangzhou])
  await vi.waitFor(() =>
    expect(result).toEqual({ action: 'confirm', data: { province: guangdong, city: open } }),
  )
})

test('when its cities do not come, the wheel turns back and the popup stays', async () => {
  answers[44] = () => Promise.reject(new Error('offline'))
  let result: unknown
  await act(async () => void showDistrictsPicker({}).then(given => (result = given)))
  await turnToGuangdong()
  confirm()
  await vi.waitFor(() => expect(wheels()).toEqual(['北京市', '请选择']))
  expect(result).toBeUndefined()
  confirm()
  await vi.waitFor(() =>
    expect(result).toEqual({ action: 'confirm', data: { province: beijing, city: open } }),
  )
})

test('a place reads without what was left open, and once where city and province share a name', () => {
  expect(formatDistricts({ province: guangdong, city: guangzhou })).toBe('广东省广州市')
  expect(formatDistricts({ province: guangdong, city: open })).toBe('广东省')
  expect(formatDistricts({ province: beijing, city: area(1101, '北京市', 11) })).toBe('北京市')
  expect(formatDistricts({})).toBe('')
})
