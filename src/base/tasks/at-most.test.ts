import { expect, test } from 'vitest'
import { atMost } from './at-most'

test('two run at a time, and neither a failure nor one that hangs stops the others', async () => {
  const inTurn = atMost(2, 10)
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
