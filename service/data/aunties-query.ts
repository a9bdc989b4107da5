import { ageOf, constellationOf, zodiacOf } from '../birthdays'
import type { Auntie } from './aunties'

const includes = (codes: string, code: string | number) => codes.split(',').includes(`${code}`)

/** Years from which the levels 2 to 6 of experience begin. */
const levelStarts = [1, 3, 5, 8, 10]

/** By key of the request; what it leaves out filters nothing. Lists of codes arrive as "3,7". */
const filters = {
  keyword: (auntie: Auntie, text: string) =>
    auntie.username.includes(text) || auntie.mobile.includes(text),
  employ: (auntie: Auntie, codes: string) => auntie.employ.some(code => includes(codes, code)),
  // Who asks for two skills needs somebody with both.
  skill: (auntie: Auntie, codes: string) =>
    codes.split(',').every(code => auntie.skill.includes(code)),
  sex: (auntie: Auntie, code: number) => auntie.sex === code,
  livetype: (auntie: Auntie, code: number) => auntie.livetype.includes(code),
  age_start: (auntie: Auntie, age: number) => (ageOf(auntie.birthday) ?? 0) >= age,
  age_end: (auntie: Auntie, age: number) => (ageOf(auntie.birthday) ?? 0) <= age,
  // Her range and the one asked for meet somewhere.
  wagemin: (auntie: Auntie, wage: number) => auntie.wagemax >= wage,
  wagemax: (auntie: Auntie, wage: number) => auntie.wagemin <= wage,
  auntiestatus: (auntie: Auntie, codes: string) => includes(codes, auntie.auntiestatus),
  yearbirth: (auntie: Auntie, codes: string) => includes(codes, zodiacOf(auntie.birthday)),
  constellation: (auntie: Auntie, codes: string) =>
    includes(codes, constellationOf(auntie.birthday)),
  nation: (auntie: Auntie, code: number) => auntie.nation === code,
  school: (auntie: Auntie, code: number) => auntie.school === code,
  experience: (auntie: Auntie, level: number) =>
    level === 1 + levelStarts.filter(start => auntie.experience >= start).length,
  // 1 asks for everybody who is urgent in some way.
  urgentstatus: (auntie: Auntie, code: number) =>
    code === 1 ? auntie.urgentstatus > 0 : auntie.urgentstatus === code,
}

type Filters = typeof filters

export type AuntiesQuery = { [Key in keyof Filters]?: Parameters<Filters[Key]>[1] } & {
  sorttype?: string
}

export function queryAunties(aunties: Auntie[], { sorttype, ...query }: AuntiesQuery) {
  const found = aunties.filter(auntie =>
    Object.entries(query).every(([key, value]) =>
      filters[key as keyof Filters](auntie, value as never),
    ),
  )
  // Requests carry no position: "geo" keeps the order of the register.
  const time = sorttype === 'createtime' ? 'createtime' : 'updatetime'
  if (sorttype !== 'geo') found.sort((a, b) => b[time] - a[time])
  const isTopmost = (auntie: Auntie) => Number(auntie.urgentstatus === 10)
  return found.sort((a, b) => isTopmost(b) - isTopmost(a))
}
