/*
 * Holds the message templates and packs on offer, and works out what a campaign sends and costs.
 * `newCampaign` is the one place where recipients are marked and messages counted; the past
 * campaigns of a company go through it as well, with templates and people drawn for them. The
 * templates are numbered from 101 in their order.
 */
import { companyCollection, type Owner } from '../../base/memory'
import { random } from '../../base/random'
import { day, hour, midnight } from '../../base/time'
import { aunties } from '../aunties/aunties'
import { customers } from '../customers/customers'

export const templates = (
  [
    [3, '尊敬的客户，祝您生日快乐、阖家幸福！感谢您一直以来的信任与支持。'],
    [4, '亲爱的家人，生日快乐！感谢您用心服务每一个家庭，愿您健康平安。'],
    [7, '新春将至，年前大扫除现已开放预约，老客户享八折优惠，欢迎来电咨询。'],
    [7, '月圆人团圆，祝您和家人中秋快乐！节日期间照常服务，有需要请随时联系我们。'],
    [7, '换季啦！空调、油烟机、洗衣机深度清洗，本月预约两台立减50元。'],
    [
      7,
      '感谢您选择我们。介绍亲友签约月嫂、育儿嫂或保姆，您和亲友均可获赠一次4小时深度保洁，名额有限，详情请咨询您的专属服务老师。',
    ],
    [8, '本周六上午9点门店举办免费技能培训，请有空的阿姨提前报名、准时参加。'],
    [8, '近期新到一批住家保姆和育儿嫂订单，待岗的阿姨请尽快联系门店老师。'],
    [8, '温馨提示：请留意健康证的有效期，到期前一个月可联系门店预约体检。'],
  ] as const
).map(([typeid, content], index) => ({ templateid: 101 + index, typeid, content }))

/** Prices are in whole yuan. */
export const packs = (
  [
    [100, 10],
    [500, 45],
    [1000, 85],
    [2000, 160],
    [5000, 375],
    [10000, 700],
  ] as const
).map(([num, price], index) => ({ code: index + 1, name: `${num}条`, num, price }))

/** How many messages an agency has left. */
export const allowance = companyCollection(() => ({ smsbalance: 36 }))

type Recipient = { username: string; mobile: string; avatar?: string }

/**
 * `typeid` tells who is written to, 1 for aunties and 0 for customers in the past campaigns below;
 * it is not the `typeid` of a template.
 */
type Draft = { smsid: number; smsinfo: string; typeid: number; createtime: number }

/** Who has no number, or cannot be reached, gets nothing and costs nothing. */
export function newCampaign(
  { company }: Owner,
  draft: Draft,
  recipients: Recipient[],
  isReached = (_place: number) => true,
) {
  // Everybody stays in the list, reached or not. Whoever is not has status 0 and, through the
  // `&&`, a `createtime` of 0 too.
  const sendlist = recipients.map(({ username, mobile, avatar = '' }, place) => {
    const status = Number(!!mobile && isReached(place))
    return { username, mobile, avatar, status, createtime: status && draft.createtime }
  })
  const succesnum = sendlist.filter(({ status }) => status).length
  // The short name of the company counts along with the text. Spreading counts code points, so an
  // emoji outside the basic plane is one and not two. 67 characters make one part, 68 make two,
  // and two parts to 20 people reached cost 40 messages.
  const parts = Math.ceil([...company.shortname, ...draft.smsinfo].length / 67)
  return { ...draft, sendlist, sumnum: sendlist.length, succesnum, smsnumber: succesnum * parts }
}

/** Newest first. */
export const campaigns = companyCollection(owner => {
  const faker = random(19)
  const past = Array.from({ length: 23 }, (_, index) => {
    const { typeid: occasion, content } = faker.helpers.arrayElement(templates)
    const isForAunties = occasion === 4 || occasion === 8
    // Three days apart, between nine and eighteen hours after midnight: the spread is smaller than
    // the gap, so the order stays newest first, and the latest is from yesterday.
    const createtime =
      midnight(-1) - index * 3 * day + faker.number.int({ min: 9 * hour, max: 18 * hour })
    const everybody: (Recipient & { createtime: number })[] = isForAunties
      ? aunties(owner)
      : customers(owner)
    // Only people who were registered by then can have been written to.
    const known = everybody.filter(person => person.createtime < createtime)
    // Occasions 3 and 4 go to two people, the others to 6 to 30, or to all if fewer are known.
    // Places 3, 12 and 21 are not reached.
    return newCampaign(
      owner,
      { smsid: 1000 - index, smsinfo: content, typeid: Number(isForAunties), createtime },
      faker.helpers.arrayElements(known, occasion < 7 ? 2 : { min: 6, max: 30 }),
      place => place % 9 !== 3,
    )
  })
  // Going back far enough may leave nobody to write to. Such campaigns are dropped, which leaves
  // gaps in the ids.
  return past.filter(({ sumnum }) => sumnum)
})
