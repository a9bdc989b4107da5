import { expect, test } from 'vitest'
import {
  cutToBytes,
  getSuffix,
  hideMobile,
  isMobile,
  isWhiteSpaceOrNull,
  joined,
  plainNumber,
  withAside,
} from './texts'

test.each([
  [undefined, true],
  ['', true],
  [' \n', true],
  [' a ', false],
])('finds nothing in "%s": %s', (text, blank) => {
  expect(isWhiteSpaceOrNull(text)).toBe(blank)
})

test.each([
  ['13812345678', true],
  ['12812345678', false],
  ['138123456789', false],
  ['13812345678\n', false],
  [undefined, false],
])('takes "%s" for a mobile number: %s', (text, mobile) => {
  expect(isMobile(text)).toBe(mobile)
})

test.each([
  ['+86 138-0000-0001', '13800000001'],
  ['0086 13800000001', '13800000001'],
  ['（+86）138 0000 0001', '13800000001'],
  // Not from here, too long, or no mobile number.
  ['+1 380 000 0001', '+13800000001'],
  ['138-0000-00011', '138-0000-00011'],
  ['023-6300 0001', '023-63000001'],
  ['500112 19750309 002x', '50011219750309002X'],
  ['max@example.com', 'max@example.com'],
])('the number "%s" is %s', (text, number) => {
  expect(plainNumber(text)).toBe(number)
})

test.each([
  ['13812345678', '138*****678'],
  ['abcd', 'abc*****bcd'],
  ['ab', 'ab******ab*'],
  ['', ''],
  [undefined, undefined],
])('masks "%s" as "%s"', (mobile, masked) => {
  expect(hideMobile(mobile)).toBe(masked)
})

test.each([
  ['x/photo.JPG', '.JPG'],
  ['a/archive.tar.gz', '.gz'],
  ['a/b', '.b'],
  ['dir.old/readme', '.old'],
])('takes from "%s" the suffix "%s"', (path, suffix) => {
  expect(getSuffix(path)).toBe(suffix)
})

test.each([
  ['价格ab', 7, '价格a'],
  ['价格', 5, '价'],
  ['a🏠', 4, 'a'],
  [undefined, 4, ''],
])('cuts "%s" to %i bytes: "%s"', (text, limit, cut) => {
  expect(cutToBytes(text, limit)).toBe(cut)
})

const toCome = '\u3000\u3000'

test.each([
  ['微信', ['月嫂', '保洁'], '孙女士(微信) 月嫂,保洁'],
  [toCome, [toCome, toCome], '孙女士 '],
  [undefined, ['月嫂', ''], '孙女士 月嫂'],
])('a sentence with %s and %s has no signs around nothing', (source, jobs, sentence) => {
  expect(`${withAside('孙女士', source)} ${joined(',', ...jobs)}`).toBe(sentence)
})
