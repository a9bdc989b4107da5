import { expect, it } from 'vitest'
import { inTurn } from './in-turn'

it('passes over what was overtaken while the first call ran, though that one fails', async () => {
  const asked: string[] = []
  const load = inTurn(async (text: string) => {
    asked.push(text)
    await new Promise(resolve => setTimeout(resolve, 10))
    if (text === '1') throw new Error('offline')
    return { text }
  })
  const first = load('1')
  await Promise.resolve()
  const answers = await Promise.allSettled([first, load('13'), load('138')])
  expect(asked).toEqual(['1', '138'])
  expect(answers[2]).toMatchObject({ value: { text: '138' } })
})
