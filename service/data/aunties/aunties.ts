import type { Faker } from '@faker-js/faker'
import { constellationOf, zodiacOf } from '../../base/birthdays'
import { companyCollection, type Owner } from '../../base/memory'
import { mobile } from '../../base/mobile'
import { random, surname } from '../../base/random'
import { find } from '../../base/rows'
import { day, dayText, hour, midnight, now } from '../../base/time'
import { sizeOf } from '../company/companies'
import { officeStaff, type User } from '../company/staff'
import { withOneEnteredToday } from '../entered-today'
import { type Job, longTermJobs } from '../orders/jobs'
import { areas } from '../reference/areas'
import { skills } from '../reference/skills'
import { background, type Experience, type FamilyMember, type Photo } from './auntie-background'

export type Auntie = ReturnType<typeof newAuntie>

export const auntieStatuses = {
  banned: -1,
  waiting: 0,
  working: 1,
  training: 2,
  resting: 3,
  left: 4,
  incomplete: 5,
}

const noNumber = undefined as number | undefined

/** The sections of her record that are saved as a whole, with nothing in them. */
export const blankRecord = {
  identity: () => ({
    username: '',
    /** 1 for a passport. */
    idtype: 0,
    countryid: 4744,
    cardid: '',
    cardprovince: 0,
    cardcity: 0,
    /** "1975-03-09", as the days of her passport. */
    birthday: '',
    sex: 2,
    nation: 0,
    ruraltype: 0,
    yearbirth: noNumber,
    constellation: noNumber,
    passportid: '',
    passporttype: '',
    passportsign: '',
    passportstime: '',
    passportetime: '',
    passportnativeplace: '',
  }),
  job: () => ({
    employ: [] as string[],
    skill: [] as string[],
    livetype: [] as number[],
    /** Years at work. */
    experience: 0,
    /** Below 0 when she has named no wage. */
    wagemin: -1,
    wagemax: -1,
    hidewage: 0,
    childrennum: noNumber,
    certificates: [] as number[],
  }),
  profile: () => ({
    school: 0,
    marital: 0,
    curprovince: noNumber,
    curcity: noNumber,
    curarea: noNumber,
    curaddress: '',
    geolng: noNumber,
    geolat: noNumber,
    language: [] as number[],
    introduce: '',
    interalcomment: '',
    familymembers: '',
    heightcm: noNumber,
    weightkg: noNumber,
    bloodtype: noNumber,
    visa: '',
  }),
}

/** What an auntie has from the moment somebody enters her. */
export function newAuntie(unicode: string, creator: User, createtime = now()) {
  return {
    unicode,
    usercode: unicode.replace('Y', 'AY'),
    ...blankRecord.identity(),
    ...blankRecord.job(),
    ...blankRecord.profile(),
    mobile: '',
    urgentmobile: '',
    /** Paths of her portrait and of the photos of her papers. */
    avatar: '',
    cardimg: '',
    passportimg: '',
    /** 1 when name and card belong together, 2 when they do not. */
    cardidstatus: 0,
    work: [] as Experience[],
    training: [] as Experience[],
    family: [] as FamilyMember[],
    photos: [] as Photo[],
    auntiestatus: auntieStatuses.incomplete,
    urgentstatus: 0,
    blackreson: '',
    showmobile: 0,
    creator,
    /** Codes of the staff whose favourite she is. */
    favorites: [] as string[],
    log: [{ truename: creator.truename, content: '录入阿姨资料', createtime }],
    createtime,
    updatetime: createtime,
  }
}

export const auntieOf = (owner: Owner, unicode?: string) =>
  find(aunties(owner), auntie => auntie.unicode === unicode, '阿姨不存在或已被删除')

/** Those that a request names, as in "Y10001,Y10002"; at least one. */
export const auntiesWithCodes = (owner: Owner, codes = '') =>
  codes.split(',').map(code => auntieOf(owner, code))

export const aunties = companyCollection<Auntie[]>(owner => {
  const faker = random(2)
  const backgrounds = random(14)
  const creators = officeStaff(owner)
  const longTerm = longTermJobs(owner)
  const people = Array.from({ length: sizeOf(owner.company).aunties }, (_, index) => {
    const createtime = now() - faker.number.int({ min: hour, max: 700 * day })
    const unicode = `Y${10001 + index}`
    const auntie = {
      ...newAuntie(unicode, faker.helpers.arrayElement(creators), createtime),
      ...person(faker, index, unicode),
      ...work(faker, owner, longTerm),
      ...standing(faker, index),
      showmobile: Number(index % 10 === 6 && index < 60),
      favorites: index % 20 === 5 ? creators.slice(0, 3).map(user => user.unicode) : [],
      updatetime: faker.number.int({ min: createtime, max: now() }),
    }
    return { ...auntie, ...background(backgrounds, auntie, index) }
  })
  return withOneEnteredToday(people)
})

const givenNames = {
  men: '建国 志强 永康 德明 国华 卫东 家栋 成林'.split(' '),
  women:
    '秀英 桂兰 玉梅 淑珍 春燕 丽华 素芳 红霞 小琴 美玲 晓红 金凤 翠萍 桂芳 秀珍 玉兰 海燕 冬梅 雪梅 凤英 菊香 水秀 兰芝 慧敏 丽娟 艳玲 彩霞 玉珍 云霞 爱华 惠芳 春梅 月娥 巧云 仁芬 朝碧 明秀 世琼 天珍 祥会'.split(
      ' ',
    ),
}

/** Districts of Chongqing and the provinces around it. */
const homes = areas.filter(({ id }) => /^(50|51|52|42|43)/.test(`${id}`) && id % 100)

function person(faker: Faker, index: number, unicode: string) {
  const isMan = faker.datatype.boolean(0.04)
  const home = faker.helpers.arrayElement(homes)
  // Every eighth has her birthday in the next weeks, so that the list of birthdays is never short.
  const coming = new Date(midnight(faker.number.int(index % 8 ? 364 : 30)) * 1000)
  const year = coming.getFullYear() - faker.number.int({ min: 34, max: 60 })
  // Two who are at work have it today. Born in a leap year, they have it on 29 February too.
  const isToday = index === 44 || index === 46
  const born = isToday ? new Date().setFullYear(1976) : coming.setFullYear(year)
  const birthday = dayText(born / 1000)
  return {
    username:
      surname(faker) + faker.helpers.arrayElement(isMan ? givenNames.men : givenNames.women),
    sex: isMan ? 1 : 2,
    avatar: `${isMan ? 'male' : 'female'}/${unicode}.png`,
    mobile: mobile(faker),
    urgentmobile: mobile(faker),
    birthday,
    yearbirth: zodiacOf(birthday),
    constellation: constellationOf(birthday),
    // The register does not confirm a card that ends in 0.
    cardid: `${home.id}${birthday.replaceAll('-', '')}${10 + (index % 89)}${isMan ? 1 : 0}${index % 30 === 9 ? 0 : 'X'}`,
    cardprovince: Math.floor(home.id / 10000) * 10000,
    cardcity: home.parentid,
    nation: faker.datatype.boolean(0.88) ? 0 : faker.number.int({ min: 1, max: 20 }),
    school: faker.number.int({ min: 1, max: 6 }),
  }
}

const introductions = [
  '做事细心，爱干净，和雇主相处融洽。',
  '性格开朗，手脚麻利，服从安排。',
  '踏实可靠，做过的雇主都愿意推荐。',
  '有耐心，说话温和，老人孩子都喜欢。',
  '作息规律，不玩手机，责任心强。',
  '学东西快，愿意按雇主的习惯做事。',
  '勤快肯干，时间灵活，节假日可以加班。',
]

function work(faker: Faker, owner: Owner, longTerm: Job[]) {
  // Neighbours in the catalogue are alike, so one person can do them.
  const first = faker.number.int(longTerm.length - 1)
  const ownJobs = longTerm.slice(first, first + faker.number.int({ min: 1, max: 3 }))
  const employ = ownJobs.map(job => job.employcode)
  const fitting = skills(owner).filter(
    ({ groupcode }) => groupcode === '*' || employ.some(code => groupcode.includes(code)),
  )
  const price = Math.max(...ownJobs.map(job => job.unitprice), 4000)
  const wagemin = Math.round((price * faker.number.float({ min: 0.6, max: 1.1 })) / 500) * 500
  return {
    employ,
    skill: faker.helpers.arrayElements(fitting, { min: 1, max: 6 }).map(skill => skill.skillcode),
    livetype: faker.helpers.arrayElements([1, 2, 3], { min: 1, max: 2 }),
    experience: faker.number.int(13),
    wagemin,
    wagemax: wagemin + faker.helpers.arrayElement([500, 1000, 2000]),
    introduce: faker.helpers.arrayElement(introductions),
  }
}

const banReasons = [
  '多次临时失约，客户投诉三次。',
  '上户期间私自离岗，造成客户损失。',
  '提供虚假健康证明。',
  '与客户私下签约，拒付服务费，多次沟通无果，已通知各门店不再安排工作。',
]

function standing(faker: Faker, index: number) {
  const auntiestatus = faker.helpers.weightedArrayElement([
    { value: auntieStatuses.waiting, weight: 34 },
    { value: auntieStatuses.working, weight: 40 },
    { value: auntieStatuses.training, weight: 6 },
    { value: auntieStatuses.resting, weight: 6 },
    { value: auntieStatuses.left, weight: 4 },
    { value: auntieStatuses.banned, weight: 5 },
    { value: auntieStatuses.incomplete, weight: 5 },
  ])
  const { waiting, working, banned } = auntieStatuses
  // These are opened first, so they are among those who wait for work or have some.
  const isOnTop = (auntiestatus === waiting || auntiestatus === working) && index % 120 === 8
  const isUrgent = auntiestatus !== banned && index % 40 === 3
  return {
    auntiestatus,
    blackreson: auntiestatus === banned ? faker.helpers.arrayElement(banReasons) : '',
    urgentstatus: isOnTop ? 10 : isUrgent ? 5 : 0,
  }
}
