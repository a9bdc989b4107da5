import { expect, test } from 'vitest'
import { togglePhrase } from './introduce-phrases'

test.each([
  ['', '老实'],
  ['勤快', '勤快、老实'],
  ['老实、勤快、老实', '勤快、老实'],
  ['老实本分', '老实本分、老实'],
])('"老实" turns "%s" into "%s"', (text, toggled) => {
  expect(togglePhrase(text, '老实')).toBe(toggled)
})
