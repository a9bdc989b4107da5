/*
 * Runs the filters through the register's query on four made-up aunties. Each case lists the names
 * expected, so it checks who is found and also in what order.
 */
import { expect, test } from 'vitest'
import { newUser } from '../company/staff'
import { type Query, query } from '../register'
import { auntieFilters } from './auntie-filters'
import { newAuntie } from './aunties'

const creator = newUser('U1', {
  companycode: 'C1001',
  storeid: 101,
  mobile: '',
  truename: '',
  masterstatus: 0,
})

/**
 * The name serves as code too, and is set again because the blank record empties it. Both times
 * are 1 unless the changes say otherwise.
 */
const auntie = (username: string, changes: object) => ({
  ...newAuntie(username, creator, 1),
  username,
  ...changes,
})

/**
 * Born on 1 January, the first auntie has had her birthday on any day the test runs, so she is 45
 * throughout the year.
 */
const thisYear = new Date().getFullYear()

/**
 * The topmost one stands last here, so a result that begins with her proves she was moved up. E12
 * beside E1 shows that codes are compared whole.
 */
const register = [
  auntie('甲', {
    birthday: `${thisYear - 45}-01-01`,
    employ: ['E1', 'E2'],
    skill: ['S1', 'S2'],
    livetype: [1, 2],
    wagemin: 5000,
    wagemax: 6000,
    auntiestatus: -1,
    experience: 3,
    updatetime: 30,
  }),
  auntie('乙', {
    birthday: '1984-12-25',
    employ: ['E12'],
    skill: ['S1'],
    wagemin: 8000,
    wagemax: 9000,
    auntiestatus: 0,
    urgentstatus: 5,
    experience: 12,
    createtime: 20,
    updatetime: 40,
  }),
  auntie('丁', { updatetime: 10 }),
  auntie('丙', { birthday: '1985-12-21', auntiestatus: 3, urgentstatus: 10, updatetime: 20 }),
]

test.each<[Query<typeof auntieFilters>, string]>([
  [{}, '丙乙甲丁'],
  [{ sorttype: 'createtime' }, '丙乙甲丁'],
  [{ sorttype: 'geo' }, '丙甲乙丁'],
  [{ keyword: '乙' }, '乙'],
  [{ employ: 'E1,E3' }, '甲'],
  [{ skill: 'S1,S2' }, '甲'],
  [{ livetype: 2 }, '甲'],
  [{ age_start: 45, age_end: 45 }, '甲'],
  [{ age_start: 45, age_end: 99999999 }, '甲'],
  [{ wagemin: 6000, wagemax: 7000 }, '甲'],
  [{ wagemin: 7000, wagemax: 99999999 }, '乙'],
  [{ auntiestatus: '-1' }, '甲'],
  [{ auntiestatus: '0,3' }, '丙乙'],
  [{ yearbirth: '0' }, '乙'],
  [{ constellation: '0' }, '乙甲'],
  [{ constellation: '11' }, '丙'],
  [{ experience: 3 }, '甲'],
  [{ experience: 10 }, '乙'],
  [{ urgentstatus: 1 }, '丙乙'],
])('%o finds %s', (asked, names) => {
  expect(
    query(register, auntieFilters, asked)
      .map(auntie => auntie.username)
      .join(''),
  ).toBe(names)
})
