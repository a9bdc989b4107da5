/*
 * Builds each agency's comments from its aunties and customers when they are first asked for.
 * Aunties at work or available get scored comments by customers and staff, banned ones get notes
 * on the ban, and both kinds end up in one list. Ids start at 1001 in every agency, so a comment's
 * public code needs the company code in front.
 */
import { companyCollection, isDemonstration, type Owner } from '../../base/memory'
import { random } from '../../base/random'
import { day, hour, officeTimeAgo } from '../../base/time'
import { customers } from '../customers/customers'
import { type Auntie, auntieStatuses, aunties } from './aunties'

/**
 * The builder tells customers from staff by whether the type is 0.
 */
export const commentTypes = { customer: 0, staff: 1, ban: 2 }

/**
 * Optional, because notes on a ban carry no scores.
 */
export type Scores = { manner?: number; skill?: number; duty?: number; morals?: number }

export type Comment = Scores & {
  id: number
  /**
   * The register's own object, so later changes to her show here too.
   */
  auntie: Auntie
  type: number
  /** Who wrote it. */
  nickname: string
  comment: string
  /** 1 shows it on her resume. */
  showstatus: number
  /** Paths in the object store. */
  photos: string[]
  updatetime: number
}

/** Its own page has nothing else to find the agency by. */
export const commentCode = ({ id }: Comment, { company }: Owner) => `${company.companycode}-${id}`

const praise = [
  '阿姨做饭很合口味，家里收拾得井井有条，孩子也很喜欢她。',
  '很专业，夜里带宝宝让我们睡了整觉。下次还请她！',
  '人实在，做事不用催。就是话有点少。',
  '照顾老人很有耐心，每天按时喂药、陪着散步，我们做儿女的很放心。',
  '整体满意，希望卫生死角再注意一下。',
]

const remarks = [
  '实操考试成绩优秀，月子餐做得好，可优先推荐。',
  '面试表达清楚，希望找离家近的单，周日要休息。',
  '近期家里有事，下月初可以上户。',
]

const pictures = ['pot-of-food', 'bento-box', 'couch-and-lamp', 'baby-bottle', 'potted-plant']

/** What customers and staff wrote about aunties, the newest first. */
export const comments = companyCollection<Comment[]>(owner => {
  const faker = random(26)
  const { arrayElement, arrayElements } = faker.helpers
  // Half of the scores are 5, a third 4 and a sixth 3.
  const score = () => arrayElement([3, 4, 4, 5, 5, 5])

  // Photos come only when nth divides by 3, and a staff remark is shown on the resume only when
  // nth is odd.
  const scored = (auntie: Auntie, type: number, nth: number) => ({
    auntie,
    type,
    nickname: type ? auntie.creator.truename : arrayElement(customers(owner)).username,
    comment: arrayElement(type ? remarks : praise),
    manner: score(),
    skill: score(),
    duty: score(),
    morals: score(),
    showstatus: type ? nth % 2 : 1,
    photos: arrayElements(pictures, nth % 3 ? 0 : { min: 1, max: 5 }).map(
      name => `photos/${name}.png`,
    ),
    updatetime: officeTimeAgo(faker.number.int({ min: hour, max: 200 * day })),
  })

  // The first note gives the reason and the files. Each further one is dated two days earlier, so
  // the reason stays the newest.
  const banNote = (auntie: Auntie, nth: number) => ({
    auntie,
    type: commentTypes.ban,
    nickname: auntie.creator.truename,
    comment: nth ? `第${nth}次电话沟通，未接听。` : auntie.blackreson,
    showstatus: 0,
    photos: nth ? [] : ['logos/page-facing-up.png', 'videos/cleaning.mp4'],
    updatetime: auntie.updatetime - nth * 2 * day,
  })

  // Aunties entered while the service runs get no invented comments. The filter also makes a new
  // array, so sorting leaves the register's order alone.
  const latest = aunties(owner)
    .filter(({ unicode }) => isDemonstration(unicode))
    .sort((a, b) => b.updatetime - a.updatetime)
  // The first auntie gets three comments, the second one, the third two. Staff remarks fall on
  // even indexes only, so the index is halved; otherwise nth would never be odd and none would be
  // shown.
  const written = latest
    .filter(
      auntie =>
        auntie.auntiestatus !== auntieStatuses.banned &&
        auntie.auntiestatus !== auntieStatuses.incomplete,
    )
    // Those on top of the register are looked at first.
    .sort((a, b) => Number(b.urgentstatus === 10) - Number(a.urgentstatus === 10))
    .slice(0, 80)
    .flatMap((auntie, index) => [
      scored(auntie, commentTypes.customer, index),
      ...(index % 2 ? [] : [scored(auntie, commentTypes.staff, index / 2)]),
      ...(index % 3 ? [] : [scored(auntie, commentTypes.customer, index + 1)]),
    ])
  // The first has more notes than fit on two pages.
  const notes = latest
    .filter(auntie => auntie.auntiestatus === auntieStatuses.banned)
    .flatMap((auntie, index) =>
      Array.from({ length: index ? 1 : 23 }, (_, nth) => banNote(auntie, nth)),
    )

  // Ids are given before sorting, so they follow the order of building and not the dates.
  return [...written, ...notes]
    .map((comment, index) => ({ ...comment, id: 1001 + index }))
    .sort((a, b) => b.updatetime - a.updatetime)
})
