import { expect, test, vi } from 'vitest'
import { atMost } from './at-most'
import { wait } from './wait'

test('two run at a time, and neither a failure nor one that hangs stops the others', async () => {
  const inTurn = atMost(2, { silent: 10, longest: 60_000 })
  const started: string[] = []
  const run = (name: string, work: Promise<unknown>) =>
    inTurn(() => {
      started.push(name)
      return work
    })
  const hanging = new Promise(() => {})
  void run('hangs', hanging)
  run('fails', Promise.reject(new Error())).catch(() => {})
  void run('hangs too', hanging)
  expect(started).toEqual(['hangs', 'fails'])
  await run('last', Promise.resolve())
  expect(started).toEqual(['hangs', 'fails', 'hangs too', 'last'])
})

test('slow work keeps its turn as long as it gets on', async () => {
  const inTurn = atMost(1, { silent: 10, longest: 60_000 })
  let end = () => {}
  void inTurn(onProgress => {
    onProgress()
    return new Promise<void>(resolve => {
      end = resolve
    })
  })
  const next = vi.fn(async () => {})
  const result = inTurn(next)
  await wait(50)
  expect(next).not.toHaveBeenCalled()
  end()
  await result
})
