/*
 * Builds the alliances in which agencies warn each other of aunties, and gathers those warnings.
 * The seeds fill alliances made by newUnion with the first two companies and the neighbours.
 * Reading goes the other way: tipsIn takes the accepted members of the alliances it is given, and
 * tipsBy finds the tips of each, either in the fixed list or in its own blacklist notes. Companies
 * are matched as objects, not by code, so a copy of one would find nothing.
 */
import { collection } from '../../base/memory'
import { hour, now, officeTimeAgo } from '../../base/time'
import { type Company, companies, newCompany } from '../company/companies'
import { auntieStatuses } from './aunties'
import { comments, commentTypes } from './comments'

export const memberStatuses = { waiting: 0, member: 1 }

type Member = {
  memberid: number
  company: Company
  status: number
  comment: string
  /** When it applied, and when that was decided; 0 for not yet. */
  jointime: number
  verifytime: number
}

export type Union = ReturnType<typeof newUnion>

/**
 * `id` serves twice, in the circle's code and as the founder's `memberid`, so later members need
 * other numbers: L1000 has founder 1000, and its seeded members go on from 1001.
 */
export function newUnion(id: number, circlename: string, owner: Company, createtime = now()) {
  const founder: Member = {
    memberid: id,
    company: owner,
    status: memberStatuses.member,
    comment: '',
    jointime: createtime,
    verifytime: createtime,
  }
  return {
    circleid: `L${id}`,
    circlename,
    /** Path of the picture. */
    circlelogo: '',
    circledesc: '',
    /** 1 asks for the password. */
    jointype: 0,
    joinpwd: '',
    joinverify: 1,
    auntietip: 1,
    createtime,
    owner,
    /** With those who wait; who is refused, removed or leaves is dropped. */
    members: [founder],
  }
}

/** Agencies that nobody can sign in to, and that fill the alliances. */
const neighbours = collection(() =>
  '安心 好帮手 金管家 月亮湾 邻里 贝贝佳 康乐 巧媳妇 万家福 馨园 优护 阳光 爱婴堂 家和 美居 春晖 百合 亲亲 惠民 顺意 暖巢 喜鹊 乐邦 福临门'
    .split(' ')
    .map((name, index) => newCompany(`N${index}`, `${name}家政服务有限公司`, '')),
)

const messages = ['本地经营八年，希望和同行互通阿姨信息。', '', '周总介绍来的，请通过。']

export const unions = collection<Union[]>(() => {
  // Taken by position, so these two must stay at the head of the list of companies.
  const [nursing, cleaning] = companies() as [Company, Company]
  const others = neighbours()
  const seeds = [
    {
      circlename: '山城家政诚信联盟',
      circlelogo: 'logos/handshake.png',
      circledesc: '重庆主城区家政公司互通失信阿姨信息，共同守护客户。加入密码：123456',
      jointype: 1,
      joinpwd: '123456',
      agencies: [nursing, ...others.slice(0, 12)],
      waiting: others.slice(12),
    },
    {
      circlename: '西南母婴护理联盟',
      circlelogo: 'logos/baby-bottle.png',
      circledesc: '川渝云贵月嫂、育婴师机构的交流圈。',
      agencies: [...others.slice(3, 8), nursing],
    },
    {
      circlename: '杭州保洁同业圈',
      circlelogo: 'logos/broom.png',
      circledesc: '杭州保洁公司自发组成，无需审核，欢迎加入。',
      joinverify: 0,
      agencies: [...others.slice(8, 12), cleaning],
    },
    { circlename: '养老照护互助会', agencies: others.slice(6, 9) },
  ]
  // The first agency becomes the owner and is taken off the list, since newUnion enters it as a
  // member itself.
  return seeds.map(({ agencies: [owner, ...members], waiting = [], ...settings }, index) => {
    const id = 1000 * (index + 1)
    const union = newUnion(id, settings.circlename, owner as Company, now() - 9000 * hour + id * 77)
    for (const [nth, company] of [...members, ...waiting].entries()) {
      // Accepted members come before applicants in the joined list. In the first alliance 0 to 11
      // are members and 12 to 23 wait, having applied 360,000 down to 140,000 before now.
      const isWaiting = nth >= members.length
      const jointime = isWaiting
        ? now() - (30 - nth) * 20_000
        : union.createtime + (nth + 1) * 700_000
      union.members.push({
        memberid: id + nth + 1,
        company,
        status: isWaiting ? memberStatuses.waiting : memberStatuses.member,
        comment: messages[nth % messages.length] ?? '',
        jointime,
        verifytime: isWaiting ? 0 : jointime + 5000,
      })
    }
    // Settings win over newUnion's defaults, and what a seed leaves out keeps them. `members` is
    // not among the settings, so the list filled above survives.
    return { ...union, ...settings }
  })
})

export const membersOf = ({ members }: Union) =>
  members.filter(member => member.status === memberStatuses.member)

export type Tip = {
  company: Company
  auntie: { username: string; cardid: string }
  comment: string
  /** Paths in the object store. */
  photos: string[]
  createtime: number
}

/** The woman whom "ai/ocr" sees on every card. */
export const scanned = { username: '何春兰', cardid: '510623197806150028' }

/**
 * `by` is a position in the neighbours' list and so decides which alliances see a warning: 3 is in
 * the first and second, 8 in the first, third and fourth.
 */
const warnings = [
  { by: 3, auntie: scanned, comment: '上户第三天不辞而别，电话不接，客户家中老人无人照看。' },
  {
    by: 4,
    auntie: { username: '蒋玉芬', cardid: '500112197211080046' },
    comment: '健康证经核实系伪造，请各位同行注意查验。',
  },
  {
    by: 8,
    auntie: { username: '唐秀蓉', cardid: '330106198004120027' },
    comment: '绕开公司与客户私下签单，已解除合作。',
  },
  { by: 9, auntie: scanned, comment: '预支半个月工资后未到岗，至今未归还。' },
]

const neighboursTips = collection<Tip[]>(() =>
  warnings.map(({ by, ...warning }, nth) => ({
    ...warning,
    company: neighbours()[by] as Company,
    photos: nth % 2 ? [] : ['logos/page-facing-up.png', 'logos/mobile-phone.png'],
    createtime: officeTimeAgo((nth + 1) * 100_000),
  })),
)

/** What an agency tells its alliances: the latest note on each auntie of its blacklist. */
function tipsBy(company: Company): Tip[] {
  // A company outside the registered list has its tips only among the fixed ones.
  if (!companies().includes(company)) return neighboursTips().filter(tip => tip.company === company)
  // A ban note whose auntie is no longer banned is left out, so lifting the ban also withdraws the
  // warning.
  const notes = comments({ company }).filter(
    ({ type, auntie }) =>
      type === commentTypes.ban && auntie.auntiestatus === auntieStatuses.banned,
  )
  // `find` returns the first note on an auntie, which is the latest only while comments come
  // newest first.
  return notes
    .filter(note => note === notes.find(({ auntie }) => auntie === note.auntie))
    .map(note => ({ ...note, company, createtime: note.updatetime }))
}

/** The newest first, and each once however many of the alliances its agency is in. */
export function tipsIn(...unions: Union[]) {
  const agencies = new Set(unions.flatMap(membersOf).map(member => member.company))
  // flatMap has made a new array, so sorting in place leaves the stored tips in their order.
  return [...agencies].flatMap(tipsBy).sort((a, b) => b.createtime - a.createtime)
}
