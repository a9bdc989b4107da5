import { expect, it } from 'vitest'
import { inTurn } from './in-turn'

it('asks for the first and the newest of what is wanted at once, also after a failure', async () => {
  const asked: string[] = []
  const load = inTurn(async (text: string) => {
    asked.push(text)
    if (text === '1') throw new Error('offline')
    return { text }
  })
  const answers = await Promise.allSettled(['1', '13', '138'].map(load))
  expect(asked).toEqual(['1', '138'])
  expect(answers.at(-1)).toMatchObject({ value: { text: '138' } })
})
