// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { changes } from '#/api/client/changes'
import { InSight } from '#/common/navigation/in-sight'
import { useLoad } from './use-load'

afterEach(cleanup)

function Details({ id, load }: { id: number; load: () => Promise<string> }) {
  const { state, data } = useLoad({ load, query: { id }, on: ['stores'] })
  return <p>{data ?? state}</p>
}

function setUp() {
  const calls: { succeed: (name: string) => void; fail: (error: Error) => void }[] = []
  const load = () => new Promise<string>((succeed, fail) => calls.push({ succeed, fail }))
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
  await act(() => new Promise(resolve => setTimeout(resolve)))
  await act(async () => calls[1]?.fail(new Error()))
  expect([container.textContent, calls.length]).toEqual(['渝中', 2])
})
