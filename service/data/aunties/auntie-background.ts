/*
 * Fills in the parts of a generated auntie that the register's own list does not draw: papers,
 * address, body, past jobs, training, family and photos. The register passes one seeded generator
 * through all calls and spreads each result over the auntie, so a key returned here replaces hers,
 * even when its value is undefined. Since the draws share one sequence, a draw added or moved
 * changes the values that follow it. The level lookup takes the last entry that the years reach,
 * so it needs the levels in ascending order.
 */
import type { Faker } from '@faker-js/faker'
import { mobile } from '../../base/mobile'
import { surname } from '../../base/random'
import { day, dayText, now } from '../../base/time'
import { areas } from '../reference/areas'
import { basics } from '../reference/basics'
import type { Auntie } from './aunties'

/** A job or a training; one without an end still lasts. */
export type Experience = {
  id: number
  starttime?: string
  endtime?: string
  employ?: string
  comment?: string
}

export type FamilyMember = {
  id: number
  familyname?: string
  familytype?: number
  mobile?: string
  company?: string
  title?: string
}

/** `imgtype` is 0 for the resume, 1 for certificates, 2 for the agency alone. */
export type Photo = { id: number; url: string; imgtype: number }

/** A level's code is the number of years from which it begins. */
export const experienceLevel = (years: number) =>
  basics.experienceinfo.findLast(({ code }) => code <= years)?.code

/**
 * The code, the parent city and the written address all come from one of these, so they agree.
 */
const districts = areas.filter(({ id }) => id >= 500103 && id <= 500109)
const streets = '中山路 新华路 建设路 人民路 长江路 滨江路 学府路 黄葛路'.split(' ')

const engagements = [
  '在渝北区一户四口之家服务，合同期满后雇主续签。',
  '在江北区服务，负责一日三餐和日常起居，雇主写了推荐信。',
  '在南岸区一户教师家庭服务，因雇主迁往外地结束。',
]
/**
 * An auntie with an odd index gets one of these, one with an even index none.
 */
const trainings = ['市家政协会岗前培训，考核优秀。', '区人社局职业技能提升班，已取得结业证。']
/**
 * Spread into the relative's entry; the last has no title, so that field stays out.
 */
const workplaces = [
  { company: '长安汽车', title: '技工' },
  { company: '重庆公交集团', title: '司机' },
  { company: '在家务农' },
]
/**
 * Three of these go on the resume, and a diploma follows as the certificate.
 */
const lifePictures = ['steaming-bowl', 'dumpling', 'pot-of-food', 'potted-plant', 'teddy-bear']

/** The rest of her record, made to fit what the register shows of her. */
export function background(faker: Faker, auntie: Auntie, index: number): Partial<Auntie> {
  const { arrayElement, arrayElements } = faker.helpers
  const district = arrayElement(districts)
  // Counts years of 365 days and rounds to whole days: 0.5 years are 183 days.
  const yearsAgo = (years: number) => dayText(now() - Math.round(years * 365) * day)
  // With 10 years, the first job runs from 10 to 5 years ago and the second from 5 to 0.1 years
  // ago. A beginner with 0 would get a second job that ends before it starts; at 0.5 it starts
  // 0.25 years ago.
  const years = Math.max(auntie.experience, 0.5)
  // A function, so that each job or training draws its own kind of work from hers.
  const employ = () => arrayElement(auntie.employ)
  // Leaves each auntie a block of 20 ids, 1 to 20, then 21 to 40. An id is unique within one kind
  // of entry, but her first job, training, relative and photo share the same one.
  const firstId = index * 20 + 1
  return {
    cardidstatus: index % 3 ? 1 : 0,
    ruraltype: faker.number.int(1),
    hidewage: index % 9 ? 0 : 1,
    /** How many mothers she has cared for after a birth. */
    childrennum: index % 3 === 1 ? Math.ceil(years) * 3 : undefined,
    certificates: [1, ...arrayElements([2, 3, 5, 6, 12], { min: 0, max: 2 })].sort((a, b) => a - b),
    marital: arrayElement([2, 2, 2, 3]),
    curprovince: 500000,
    curcity: district.parentid,
    curarea: district.id,
    curaddress: `重庆市${district.name}${arrayElement(streets)}${faker.number.int({ min: 1, max: 200 })}号`,
    geolng: faker.number.float({ min: 106.45, max: 106.62, fractionDigits: 5 }),
    geolat: faker.number.float({ min: 29.5, max: 29.65, fractionDigits: 5 }),
    language: [1, arrayElement([2, 3])],
    heightcm: faker.number.int({ min: 152, max: 168 }),
    weightkg: faker.number.int({ min: 48, max: 66 }),
    bloodtype: index % 2 ? faker.number.int({ min: 1, max: 4 }) : undefined,
    work: arrayElements(engagements, 2).map((comment, place) => ({
      id: firstId + place,
      starttime: yearsAgo(years / (place + 1)),
      endtime: yearsAgo(place ? 0.1 : years / 2),
      employ: employ(),
      comment,
    })),
    training: arrayElements(trainings, index % 2).map(comment => ({
      id: firstId,
      starttime: yearsAgo(years + 0.2),
      endtime: yearsAgo(years),
      employ: employ(),
      comment,
    })),
    family: [
      {
        id: firstId,
        familyname: surname(faker) + (auntie.sex === 1 ? '秀兰' : '德贵'),
        familytype: auntie.sex === 1 ? 2 : 1,
        mobile: mobile(faker),
        ...arrayElement(workplaces),
      },
    ],
    photos: [
      ...arrayElements(lifePictures, 3).map(name => ({ url: `photos/${name}.png`, imgtype: 0 })),
      { url: 'diplomas/red.svg', imgtype: 1 },
    ].map((photo, place) => ({ id: firstId + place, ...photo })),
  }
}
