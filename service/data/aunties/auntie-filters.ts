/*
 * Holds one test per key of a request, each taking an auntie and the value asked for. The
 * register's query applies those whose keys are present, and the types of the second parameters
 * also give the type of a request.
 */
import { ageOf, constellationOf, zodiacOf } from '../../base/birthdays'
import { holds } from '../../base/code-lists'
import { isUrgent } from '../register'
import { experienceLevel } from './auntie-background'
import type { Auntie } from './aunties'

export const auntieFilters = {
  keyword: (auntie: Auntie, text: string) =>
    auntie.username.includes(text) || auntie.mobile.includes(text),
  employ: (auntie: Auntie, codes: string) => auntie.employ.some(code => holds(codes, code)),
  // Who asks for two skills needs somebody with both.
  skill: (auntie: Auntie, codes: string) =>
    codes.split(',').every(code => auntie.skill.includes(code)),
  sex: (auntie: Auntie, code: number) => auntie.sex === code,
  livetype: (auntie: Auntie, code: number) => auntie.livetype.includes(code),
  // An unknown birthday gives NaN, which fails this comparison and the next, so either age limit
  // leaves her out.
  age_start: (auntie: Auntie, age: number) => ageOf(auntie.birthday) >= age,
  age_end: (auntie: Auntie, age: number) => ageOf(auntie.birthday) <= age,
  // Her range and the one asked for meet somewhere.
  wagemin: (auntie: Auntie, wage: number) => auntie.wagemax >= wage,
  // Without a named wage she has -1 and passes this limit, but not a lower limit of 0 or more.
  wagemax: (auntie: Auntie, wage: number) => auntie.wagemin <= wage,
  auntiestatus: (auntie: Auntie, codes: string) => holds(codes, auntie.auntiestatus),
  // A saved 0 is the rat and must count, so only a missing value falls back to the birthday.
  yearbirth: (auntie: Auntie, codes: string) =>
    holds(codes, auntie.yearbirth ?? zodiacOf(auntie.birthday)),
  constellation: (auntie: Auntie, codes: string) =>
    holds(codes, auntie.constellation ?? constellationOf(auntie.birthday)),
  nation: (auntie: Auntie, code: number) => auntie.nation === code,
  school: (auntie: Auntie, code: number) => auntie.school === code,
  // Matches the level exactly: 12 years are found under 10, not under 3.
  experience: (auntie: Auntie, level: number) => level === experienceLevel(auntie.experience),
  urgentstatus: isUrgent,
}
