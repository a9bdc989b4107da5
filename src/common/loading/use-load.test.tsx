// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { changes } from '#/api/client/changes'
import { InSight } from '#/common/navigation/in-sight'
import { toaster } from '#/common/navigation/toast'
import { useLoad } from './use-load'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  cleanup()
  vi.useRealTimers()
})

/** Lets what is stale ask again, which does not come at once. */
const aMoment = () => act(() => vi.advanceTimersByTimeAsync(5))

type Show = (draft: string) => void

function Details({ id, load }: { id: number; load: (_: object, show: Show) => Promise<string> }) {
  const { state, data, change } = useLoad({ load, query: { id }, on: ['stores'] })
  return (
    <button type="button" onClick={() => change(() => '江北')}>
      {data ?? state}
    </button>
  )
}

function setUp() {
  const calls: { succeed: Show; fail: (error: Error) => void; show: Show }[] = []
  const load = (_: object, show: Show) =>
    new Promise<string>((succeed, fail) => calls.push({ succeed, fail, show }))
  const screen = (id: number, isInSight = true) => (
    <InSight value={isInSight}>
      <Details id={id} load={load} />
    </InSight>
  )
  return { calls, screen, ...render(screen(1)) }
}

test('another query is asked anew, and the late answer to the former one is dropped', async () => {
  const { calls, screen, rerender, container } = setUp()
  rerender(screen(2))
  await act(async () => calls[1]?.succeed('江北'))
  await act(async () => calls[0]?.succeed('渝中'))
  rerender(screen(2))
  expect([container.textContent, calls.length]).toEqual(['江北', 2])
})

test('a covered screen asks once it is back, and keeps its data when that fails', async () => {
  const { calls, screen, rerender, container } = setUp()
  await act(async () => calls[0]?.succeed('渝中'))
  act(() => changes.announce('jobs'))
  rerender(screen(1, false))
  act(() => changes.announce('stores'))
  act(() => changes.announce('stores'))
  expect(calls).toHaveLength(1)
  rerender(screen(1))
  await aMoment()
  await act(async () => calls[1]?.fail(new Error()))
  expect([container.textContent, calls.length]).toEqual(['渝中', 2])
})

test('what a lost answer may have changed is gone until it is new, and asked for with the network', async () => {
  const { calls, container } = setUp()
  const seen: (string | null)[] = []
  const see = () => seen.push(container.textContent)
  await act(async () => calls[0]?.succeed('余额 0'))
  act(() => changes.discard('stores'))
  await aMoment()
  see()
  await act(async () => calls[1]?.fail(new Error()))
  see()
  act(() => void dispatchEvent(new Event('online')))
  await aMoment()
  await act(async () => calls[2]?.succeed('余额 300'))
  see()
  expect(seen).toEqual(['loading', 'failed', '余额 300'])
})

test('what failed to load is asked for again when the user comes back to it', async () => {
  const { calls, screen, rerender, container } = setUp()
  await act(async () => calls[0]?.succeed('渝中'))
  act(() => changes.announce('stores'))
  await aMoment()
  await act(async () => calls[1]?.fail(new Error()))
  rerender(screen(1, false))
  rerender(screen(1))
  await aMoment()
  await act(async () => calls[2]?.succeed('江北'))
  expect([container.textContent, calls.length]).toEqual(['江北', 3])
})

test.each([true, false])('the user hears of a failure only in sight: %s', async isInSight => {
  const { calls, screen, rerender } = setUp()
  const before = toaster.toast?.id
  rerender(screen(1, isInSight))
  await act(async () => calls[0]?.fail(new Error()))
  expect(toaster.toast?.id !== before).toBe(isInSight)
})

test('of two pages of one record, the one that saved takes it over and the other asks', async () => {
  const first = setUp()
  const second = setUp()
  await act(async () => first.calls[0]?.succeed('渝中'))
  await act(async () => second.calls[0]?.succeed('渝中'))
  act(() => {
    changes.announce('stores')
    fireEvent.click(first.getAllByRole('button')[0] as HTMLElement)
  })
  await aMoment()
  expect([first.container.textContent, first.calls.length]).toEqual(['江北', 1])
  await vi.waitFor(() => expect(second.calls).toHaveLength(2))
})

test('an answer that was asked for before a save does not undo it', async () => {
  const { calls, container, getByRole } = setUp()
  await act(async () => calls[0]?.succeed('渝中'))
  act(() => changes.announce('stores'))
  await aMoment()
  act(() => {
    changes.announce('stores')
    fireEvent.click(getByRole('button'))
  })
  await aMoment()
  await act(async () => calls[1]?.succeed('渝中'))
  expect([container.textContent, calls.length]).toEqual(['江北', 3])
})

test('a record is asked for again after a long absence, and not after a short one', async () => {
  // Far from midnight, after which everything is asked for again.
  vi.setSystemTime('2026-03-02T10:00')
  const { calls } = setUp()
  await act(async () => calls[0]?.succeed('未付'))
  const hidden = vi.spyOn(document, 'hidden', 'get')
  const show = (isShown: boolean) => {
    hidden.mockReturnValue(!isShown)
    act(() => void document.dispatchEvent(new Event('visibilitychange')))
  }
  const callsAfter = async (minutes: number) => {
    show(false)
    vi.setSystemTime(Date.now() + minutes * 60_000)
    show(true)
    await aMoment()
    return calls.length
  }
  expect([await callsAfter(4), await callsAfter(6)]).toEqual([1, 2])
})

test('what is known is shown before the rest, and stands without a word if that fails', async () => {
  const { calls, container } = setUp()
  const before = toaster.toast?.id
  await act(async () => calls[0]?.show('渝中'))
  await act(async () => calls[0]?.show('渝中总店'))
  await act(async () => calls[0]?.fail(new Error()))
  expect(container.textContent).toBe('渝中总店')
  act(() => changes.announce('stores'))
  await aMoment()
  await act(async () => calls[1]?.show('江北'))
  expect(container.textContent).toBe('渝中总店')
  await act(async () => calls[1]?.fail(new Error()))
  expect([container.textContent, toaster.toast?.id]).toEqual(['江北', before])
})

test('what fails is asked for again soon, and then now and then, not over and over', async () => {
  const { calls } = setUp()
  const failures = async (seconds: number) => {
    const before = calls.length
    for (let second = 0; second < seconds; second++) {
      await act(async () => calls.at(-1)?.fail(new Error()))
      await act(() => vi.advanceTimersByTimeAsync(1000))
    }
    return calls.length - before
  }
  act(() => changes.announce('stores'))
  await aMoment()
  expect([await failures(6), await failures(23), await failures(61)]).toEqual([1, 1, 3])
})
