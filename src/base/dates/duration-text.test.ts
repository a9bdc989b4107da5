import { expect, test } from 'vitest'
import { durationText } from './duration-text'

test.each([
  [90_061, '1天1小时1分1秒'],
  [3600, '1小时'],
  [3599.9, '59分59秒'],
  [0.9, '0秒'],
  [-5, '0秒'],
])('writes %d seconds as "%s"', (seconds, text) => {
  expect(durationText(seconds)).toBe(text)
})
