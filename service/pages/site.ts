/*
 * Answers the public web pages, each through the entry named by the first part of the path; the
 * codes after it arrive as an array and the submitted fields as form. The entries home, about,
 * auntie, join and contact turn their codes into an owner with host, and that owner selects whose
 * records are read or added to. Small mappers then copy chosen fields into the names that the
 * pages read. The order of the codes differs between entries, so a link must be built for the
 * entry it leads to.
 */
import { ageOf } from '../base/birthdays'
import { nextNumber, type Owner } from '../base/memory'
import { find } from '../base/rows'
import { dayText, now } from '../base/time'
import { type Auntie, auntieOf, auntieStatuses, aunties, newAuntie } from '../data/aunties/aunties'
import { companyWithCode } from '../data/company/companies'
import type { User } from '../data/company/staff'
import { outwardMobile, users } from '../data/company/staff'
import { stores } from '../data/company/stores'
import { customers, newCustomer } from '../data/customers/customers'
import { jobNames, jobs } from '../data/orders/jobs'
import { workOrders } from '../data/orders/sale-orders'
import { articleOf } from '../data/promotion/articles'
import { microsite } from '../data/promotion/microsite'
import { areaName } from '../data/reference/areas'
import { commentPages } from './comment-pages'
import { resume } from './resume'

/** An agency with the member of staff who handed out the link. */
function host(companycode: string, unicode: string) {
  const company = companyWithCode(companycode)
  return { company, user: find(users(), user => user.unicode === unicode) }
}

/**
 * The number comes from outwardMobile, not straight from the user record, so a change to what
 * visitors may dial belongs there.
 */
const contactOf = (user: User) => ({
  name: user.truename,
  mobile: outwardMobile(user),
  picture: user.avatar,
})

const letterhead = ({ company, user }: ReturnType<typeof host>) => ({
  name: company.companyname,
  picture: company.logo,
  address: company.companyaddress,
  contact: contactOf(user),
})

/**
 * The short form for lists. The unicode has to stay in it, because the pages build the link to the
 * full resume from it.
 */
const inBrief = (auntie: Auntie, owner: Owner) => ({
  unicode: auntie.unicode,
  name: auntie.username,
  picture: auntie.avatar,
  age: ageOf(auntie.birthday),
  home: areaName(auntie.cardprovince),
  years: auntie.experience,
  jobs: jobNames(owner, auntie.employ),
  introduction: auntie.introduce,
})

/**
 * Fields arrive as text, so a rating of four stars is "4" until the visit entry converts it.
 */
type Form = Record<'name' | 'mobile' | 'stars' | 'content', string>

/** What the public web pages load and send, by the first part of the path. */
export const site: Record<string, (codes: string[], form: Form) => object> = {
  home: ([companycode = '', unicode = '']) => {
    const owner = host(companycode, unicode)
    // An advertisement without dates runs without limit, since a missing start counts as 0 and a
    // missing end as Infinity. Both ends are inclusive.
    const { advertisements, secondAdvertisement } = microsite(owner)
    // The limit applies after each filter, so the showcase and the waiting aunties can hold 40
    // each, and one auntie may stand in both.
    const briefly = (some: Auntie[]) => some.slice(0, 40).map(auntie => inBrief(auntie, owner))
    return {
      ...letterhead(owner),
      advertisements: advertisements.filter(
        ({ starttime = 0, endtime = Infinity }) => starttime <= now() && now() <= endtime,
      ),
      secondAdvertisement,
      jobs: jobs(owner).flatMap(job =>
        job.status ? { name: job.employname, picture: job.imgurl } : [],
      ),
      showcase: briefly(aunties(owner).filter(auntie => auntie.showmobile)),
      aunties: briefly(
        aunties(owner).filter(auntie => auntie.auntiestatus === auntieStatuses.waiting),
      ),
    }
  },

  about: ([companycode = '', unicode = '']) => {
    const owner = host(companycode, unicode)
    const { banner, blocks } = microsite(owner)
    return {
      ...letterhead(owner),
      banner,
      blocks,
      stores: stores(owner).map(({ storename, address, contactphone }) => ({
        name: storename,
        address,
        phone: contactphone,
      })),
    }
  },

  // Her own code comes first here, before the agency and the member of staff.
  auntie: ([unicode, companycode = '', userCode = '']) => {
    const owner = host(companycode, userCode)
    const auntie = auntieOf(owner, unicode)
    return resume(auntie, owner)
  },

  /** A customer rates a visit, once. */
  visit: ([companycode, serviceno], { stars, content }) => {
    const company = companyWithCode(companycode)
    const visit = find(workOrders({ company }), visit => visit.serviceno === serviceno)
    // The same entry loads the page and takes the rating. Without stars it just reads, and once
    // commenttime is set a second rating is ignored and the first one goes back in the answer.
    if (stars && !visit.commenttime) {
      visit.rating = { stars: Number(stars), content }
      visit.commenttime = now()
    }
    return {
      name: company.companyname,
      picture: company.logo,
      job: visit.job.employname,
      day: dayText(visit.servicetime),
      workers: visit.workers.map(({ user }) => user.truename),
      rating: visit.rating,
    }
  },

  article: ([unicode, userCode]) => {
    // The link carries no company code, so the contact is found by the staff code alone.
    const user = find(users(), user => user.unicode === userCode)
    const article = articleOf(unicode)
    return { ...article, contact: contactOf(user) }
  },

  ...commentPages,

  /** Somebody looks for work. */
  join: ([unicode = '', companycode = ''], { name, mobile }) => {
    // The staff code stands before the company code here, the reverse of the contact entry below.
    const owner = host(companycode, unicode)
    const auntie = newAuntie(`Y${nextNumber()}`, owner.user)
    // The submitted name and mobile come after the spread, so they replace what newAuntie filled
    // in.
    aunties(owner).push({ ...auntie, username: name, mobile })
    return {}
  },

  /** Somebody looks for an auntie. */
  contact: ([companycode = '', userCode = ''], { name, mobile }) => {
    const owner = host(companycode, userCode)
    const customer = newCustomer(`K${nextNumber()}`, owner.user)
    customers(owner).push({ ...customer, username: name, mobile })
    return {}
  },
}
