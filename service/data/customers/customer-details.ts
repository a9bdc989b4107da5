/*
 * Holds the blank values for what is known of a customer's household and wishes, and makes up
 * plausible ones for the demonstration. `demonstrationDetails` returns a partial record that is
 * meant to be spread over `blankDetails`, so a key it leaves out keeps its blank value.
 */
import type { Faker } from '@faker-js/faker'
import { dayText, midnight } from '../../base/time'

/** Where customers live, their household, what they ask of an auntie, and their identity card. */
export const blankDetails = {
  provinceid: 0,
  cityid: 0,
  areaid: 0,
  geolng: '',
  geolat: '',
  familynum: 0,
  familymembers: '',
  areanum: 0,
  prechildbirth: '',
  childbirth: '',
  experience: undefined as number | undefined,
  school: 0,
  livetype: 0,
  sex: 0,
  agemin: undefined as number | undefined,
  agemax: undefined as number | undefined,
  wagemin: undefined as number | undefined,
  wagemax: undefined as number | undefined,
  rest: '',
  workcontent: '',
  cardname: '',
  cardid: '',
  cardimg: '',
  cardprovinceid: 0,
  cardcityid: 0,
  birthday: '',
}

/**
 * Derived from the values above, which is why the optional numbers need their casts: a bare
 * `undefined` would not admit a number.
 */
export type Details = typeof blankDetails

const work = [
  '照顾新生儿和产妇，做月子餐。',
  '一日三餐，日常保洁，接送孩子上下学。',
  '陪护老人，提醒吃药，每天下楼散步。',
]

/** A day in the next month, so many years ago: the list of birthdays is never short. */
const yearsAgo = (faker: Faker, years: number) =>
  dayText(midnight(faker.number.int(30) - Math.round(years * 365.25)))

/** Of every third customer nothing is known yet but the district. */
export function demonstrationDetails(faker: Faker, index: number): Partial<Details> {
  const pick = faker.helpers.arrayElement
  const place = { provinceid: 500000, cityid: 500100, areaid: pick([500103, 500105, 500108]) }
  if (index % 3 === 2) return place
  // Drawn ahead of the record because `wagemax` builds on it: 6500 gives a range up to 8500.
  const wagemin = pick([4000, 5000, 6500, 8000, 12000])
  // Kept in a variable so that `birthday` and the digits inside `cardid` agree.
  const birthday = yearsAgo(faker, faker.number.int({ min: 26, max: 60 }))
  // An odd index gets a child born one to three years ago. A multiple of four gets a due date 10
  // to 130 days ahead instead, and the other even ones, such as 6, get neither.
  const baby = index % 2 ? { childbirth: yearsAgo(faker, pick([1, 2, 3])) } : {}
  return {
    ...place,
    geolng: faker.number.float({ min: 106.5, max: 106.59, fractionDigits: 4 }).toString(),
    geolat: faker.number.float({ min: 29.52, max: 29.6, fractionDigits: 4 }).toString(),
    familynum: pick([3, 4, 5]),
    familymembers: pick(['夫妻和孩子', '三代同住', '']),
    areanum: pick([89, 105, 128, 160]),
    ...(index % 4 ? baby : { prechildbirth: dayText(midnight(10 + faker.number.int(120))) }),
    experience: pick([undefined, 1, 3, 5]),
    school: faker.number.int(3),
    livetype: pick([1, 2, 3]),
    sex: pick([0, 2, 2]),
    agemin: pick([0, 30, 35]),
    agemax: pick([45, 50]),
    wagemin,
    wagemax: wagemin + 2000,
    rest: pick(['每周休一天', '月休四天', '']),
    workcontent: pick(work),
    cardid: `500103${birthday.replaceAll('-', '')}000X`,
    cardprovinceid: pick([500000, 510000]),
    birthday,
  }
}
