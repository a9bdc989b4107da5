// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen, within } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { ValueController } from '#/base/state/value-controller'
import { pages } from '#/common/navigation/navigator'
import { PageHost } from '#/widgets/frame/stack/page-host'
import { ChoiceMultiLabelTile } from './choice-multi-label-tile'
import { ChoiceSingleLabelTile } from './choice-single-label-tile'
import { ChoiceSingleTile } from './choice-single-tile'

const jobs = [...'ABC'].map(name => ({ code: name, name }))
const gone = { code: 'X', name: 'X' }

const tap = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }))

const labels = () =>
  screen
    .queryAllByRole('button', { pressed: undefined })
    .filter(label => label.hasAttribute('aria-pressed'))
    .map(label => `${label.textContent}${label.getAttribute('aria-pressed') === 'true' ? '*' : ''}`)
    .join(' ')

afterEach(() => {
  cleanup()
  for (const layer of pages.layers) pages.remove(layer)
})

test('a row whose choices do not load offers to try again, and keeps its value until then', async () => {
  const controller = new ValueController(gone)
  const onValueChanged = vi.fn()
  const load = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(jobs)
  pages.push(
    'page',
    <ChoiceSingleTile
      pickerType="normal"
      label="工种"
      choices={load}
      controller={controller}
      onValueChanged={onValueChanged}
    />,
  )
  render(<PageHost />)
  await tap(/工种/)
  await tap('请重试')
  await screen.findByRole('button', { name: 'B' })
  expect(labels()).toBe('A B C X*')
  await tap('B')
  expect(controller.value).toBe(gone)
  await tap('确定')
  await vi.waitFor(() => expect(onValueChanged).toHaveBeenCalledWith(jobs[1]))
  expect(screen.getByRole('button', { name: /工种/ }).textContent).toBe('工种B')
})

test('confirmed while the choices are on their way, a wheel gives the one that it starts on', async () => {
  let arrive = (_: typeof jobs) => {}
  const load = () => new Promise<typeof jobs>(resolve => (arrive = resolve))
  const controller = new ValueController<(typeof jobs)[number]>()
  const row = { label: '工种', choices: load, nullValue: jobs[1], controller }
  pages.push('page', <ChoiceSingleTile pickerType="cupertino" {...row} />)
  render(<PageHost />)
  await tap(/工种/)
  await tap('确定')
  expect(pages.top?.kind).toBe('popup')
  arrive(jobs)
  await vi.waitFor(() => expect(controller.value).toBe(jobs[1]))
})

test('a value that reads like one of the choices is on the wheel once, and is kept', async () => {
  const controller = new ValueController(12)
  const read = (count: number) => (count < 10 ? `${count}` : '10+')
  const row = { label: '人数', choices: [8, 9, 10], choiceFormatter: read, controller }
  pages.push('page', <ChoiceSingleTile pickerType="cupertino" {...row} />)
  render(<PageHost />)
  await tap(/人数/)
  expect(within(await screen.findByRole('spinbutton')).getAllByText('10+')).toHaveLength(1)
  await tap('确定')
  expect(controller.value).toBe(12)
})

test('an emptied row reports it, a cancelled picker does not', async () => {
  const controller = new ValueController(jobs[0])
  const onValueChanged = vi.fn()
  const row = { label: '工种', choices: jobs, controller, onValueChanged }
  pages.push('page', <ChoiceSingleTile pickerType="normal" {...row} />)
  render(<PageHost />)
  await tap(/工种/)
  await tap('B')
  await tap('取消')
  await vi.waitFor(() => expect(pages.top?.kind).toBe('page'))
  expect(onValueChanged).not.toHaveBeenCalled()
  act(() => pages.remove(pages.layers[1] as (typeof pages.layers)[0]))
  await tap(/工种/)
  await tap('清空')
  await vi.waitFor(() => expect(onValueChanged).toHaveBeenCalledWith(undefined))
  expect(controller.value).toBeUndefined()
})

test('a choice that the user made up has a label, also unchosen, and one when it was saved', async () => {
  const controller = new ValueController(jobs.slice(0, 1), { isRequired: true })
  render(<ChoiceMultiLabelTile choices={jobs} controller={controller} />)
  act(() => {
    controller.value = [...jobs.slice(0, 1), { code: '', name: '新' }]
  })
  expect(labels()).toBe('A* B C 新*')
  await tap('新')
  // The last one of a required row stays.
  await tap('A')
  expect(labels()).toBe('A* B C 新')
  act(() => {
    controller.value = [{ code: 'N', name: '新' }]
  })
  expect(labels()).toBe('A B C 新*')
})

test('the last value from outside the pins has a label, in front of them', async () => {
  const controller = new ValueController('X')
  render(<ChoiceSingleLabelTile choices={[...'ABXY']} pins={[...'AB']} controller={controller} />)
  await tap('A')
  expect(labels()).toBe('X A* B')
  act(() => {
    controller.value = 'Y'
  })
  expect(labels()).toBe('Y* A B')
})

test('a screen that keeps the extra choices itself can drop them, whatever the value', () => {
  const row = { choices: jobs, controller: new ValueController(gone) }
  const { rerender } = render(<ChoiceSingleLabelTile {...row} extraChoices={[gone]} />)
  expect(labels()).toBe('A B C X*')
  rerender(<ChoiceSingleLabelTile {...row} extraChoices={[]} />)
  expect(labels()).toBe('A B C')
})

test('a long row shows its first labels and the chosen ones until it is expanded', async () => {
  const many = [...'ABCDEFGHIJKL']
  const controller = new ValueController(['K'])
  render(<ChoiceMultiLabelTile choices={many} controller={controller} />)
  expect(labels()).toBe('A B C D E F G H I K*')
  await tap('展开')
  expect(labels()).toBe('A B C D E F G H I J K* L')
})
