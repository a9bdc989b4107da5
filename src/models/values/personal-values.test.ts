/*
 * Tests the days on which constellations change, both sides of the new year, and the twelve-year
 * cycle of animals.
 */
import { expect, test } from 'vitest'
import { Animal, Constellation } from './personal-values'

test.each([
  ['2021-01-01', '摩羯'],
  ['2021-01-19', '摩羯'],
  ['2021-01-20', '水瓶'],
  ['2020-02-29', '双鱼'],
  ['2021-03-20', '双鱼'],
  ['2021-03-21', '白羊'],
  ['2021-12-21', '射手'],
  ['2021-12-22', '摩羯'],
])('%s falls into %s', (day, name) => {
  // A time without a zone is read as local, so noon stays on the written day wherever the test
  // runs.
  expect(Constellation.fromDate(new Date(`${day}T12:00`)).name).toBe(name)
})

test.each([
  [1900, '鼠'],
  [2019, '猪'],
  [2021, '牛'],
])('%i is a year of %s', (year, name) => {
  expect(Animal.fromDate(new Date(year, 5, 1))?.name).toBe(name)
})
