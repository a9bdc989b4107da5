import { expect, test } from 'vitest'
import { apiClient } from './api-client'
import { Freshness } from './changes'
import { NoContent, question, save } from './endpoint'
import { setTransport } from './send'

test('what is out of sight waits, and no question goes before an earlier save', async () => {
  const sent: string[] = []
  apiClient.setup({
    baseAddress: () => '',
    signingKey: '',
    token: () => undefined,
    device: async () => ({ requesttype: 'android', version: '1' }),
    logging: false,
  })
  setTransport(async ({ address }) => {
    sent.push(address)
    return { status: 200, statusText: '', text: '{"code":1,"msg":"","time":1}' }
  })
  const ask = (path: string) => question(path, NoContent, NoContent)
  const [hidden, covered] = [new Freshness(), new Freshness()]
  hidden.isInSight = false

  const calls = [
    ask('running')(),
    hidden.ask(ask('hidden')),
    covered.ask(ask('covered')),
    // A screen that saves while it is covered, such as one that marks what has been read.
    hidden.ask(save('save', NoContent, NoContent, [])),
    ask('tap')(),
  ]
  covered.isInSight = false
  await Promise.all(calls)
  expect(sent).toEqual(['running', 'save', 'tap', 'hidden', 'covered'])
})
