/*
 * Lists the certificates that offices give, with a price for each level, and makes orders for
 * groups of aunties. `newCertificateOrder` builds an unpaid order dated now; the sample orders of
 * a company start from it and are then moved into the past, and most are marked as paid and given
 * photos.
 */
import { companyCollection } from '../../base/memory'
import { day, now } from '../../base/time'
import { type Auntie, aunties } from '../aunties/aunties'

export const offices = [
  { officeid: 1, officename: '家政服务协会', pictures: ['diplomas/red.svg'] },
  { officeid: 2, officename: '职业技能中心', pictures: ['diplomas/blue.svg'] },
  { officeid: 3, officename: '妇幼培训基地', pictures: [] },
]

/** Each with the prices of its levels, in cents. */
export const certificates = (
  [
    [1, '母婴护理师', [26000, 32000, 39900]],
    [1, '育婴师', [24000, 29950, 36000]],
    [1, '养老护理员', [19900, 26000]],
    [1, '整理收纳师', []],
    [2, '家政服务员', [15000, 21000, 28000]],
    [2, '小儿推拿师', [38000, 46000]],
  ] as const
).map(([officeid, certname, prices], index) => ({
  officeid,
  certid: 11 + index,
  certname,
  certlevellist: prices.map((price, level) => ({
    levelid: (11 + index) * 10 + level,
    levelname: ['初级', '中级', '高级'][level],
    price,
  })),
}))

type Certificate = (typeof certificates)[number]
type Level = Certificate['certlevellist'][number]

export type CertificateOrder = ReturnType<typeof newCertificateOrder>

/**
 * The price of the level counts once for each student: two at 26000 make 52000 cents. Student ids
 * begin with the number of the order, so order 900 has 900000 and 900001. Names are copied in, not
 * looked up later.
 */
export const newCertificateOrder = (
  number: number,
  certificate: Certificate,
  level: Level,
  students: Auntie[],
) => ({
  orderno: `ZS${number}`,
  officename: offices.find(({ officeid }) => officeid === certificate.officeid)?.officename,
  certname: certificate.certname,
  levelname: level.levelname,
  money: level.price * students.length,
  paid: false,
  students: students.map(({ username, cardid, avatar }, place) => ({
    detailid: number * 1000 + place,
    username,
    cardid,
    avatar,
  })),
  /** `detailid` 0 for those of the order as a whole. */
  photos: [] as { imgid: number; detailid: number; path: string }[],
  createtime: now(),
})

/** Newest first. */
export const certificateOrders = companyCollection(owner => {
  // One pair for each level that can be ordered, thirteen in all; a certificate without levels
  // adds none.
  const levels = certificates.flatMap(certificate =>
    certificate.certlevellist.map(level => [certificate, level] as const),
  )
  return levels.flatMap(([certificate, level], index) => {
    // Takes two, three or one in turn. Starting three further on each time keeps an auntie out of
    // a second order.
    const students = aunties(owner).slice(index * 3, index * 3 + 1 + ((index + 1) % 3))
    // `flatMap` drops the empty array, so a company with few aunties simply has fewer orders.
    if (!students.length) return []
    const order = newCertificateOrder(900 - index, certificate, level, students)
    // The square makes the gaps grow: 0.2 days ago, then 1.2, 4.2 and 9.2. Rounding down keeps
    // whole seconds.
    order.createtime -= Math.floor((index ** 2 + 0.2) * day)
    order.paid = index % 5 !== 0
    // Orders 0, 5 and 10 stay unpaid and without photos. In the others the avatar stands in as the
    // photo of each student, and its id is that of the student.
    if (order.paid) {
      order.photos = order.students.map(({ detailid, avatar }) => ({
        imgid: detailid,
        detailid,
        path: avatar,
      }))
    }
    return order
  })
})
