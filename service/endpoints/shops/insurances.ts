/*
 * Sells insurance policies for aunties and handles what follows: paying, listing and swapping the
 * insured. A policy is stored unpaid by create and paid through the address from onlinePayUrl;
 * only a paid one shows its number and documents and allows substitution. People who leave stay in
 * the policy's list: `joins` and `leaves` mark when cover begins and ends, and Infinity means no
 * end has been set.
 */
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { day, midnight, now } from '../../base/time'
import { auntiesWithCodes } from '../../data/aunties/aunties'
import { stores } from '../../data/company/stores'
import {
  type Insured,
  insuranceProducts,
  insurers,
  newInsured,
  newPolicy,
  type Policy,
  periods,
  policies,
  policyNo,
} from '../../data/shops/insurances'
import { payPage } from '../../data/shops/trades'
import type { Endpoints, Session } from '../../endpoint'

const productOf = (code: string) =>
  find(insuranceProducts, product => product.insurancecode === code, '保险产品不存在或已下架')

const policyOf = (session: Session, id: number) =>
  find(policies(session), policy => policy.id === id)

/**
 * Someone swapped out has a finite `leaves`, so substitute_status is 0 at once, while process
 * stays 1 until that moment and then becomes 2. Someone swapped in starts with 2 and 1, and
 * substitute_status becomes 1 when `joins` is reached.
 */
const listedInsured = ({ joins, leaves, ...entry }: Insured) => ({
  ...entry,
  substitute_status: leaves !== Infinity ? 0 : joins > now() ? 2 : 1,
  process: leaves <= now() ? 2 : 1,
})

/**
 * Fields set after the spread replace those of the same name, so `paid` goes out as 0 or 1. Number
 * and documents are left empty until payment. People still covered come first and, within each
 * group, the highest id: 4 and 6 covered with 9 gone gives 6, 4, 9. The sort works on the mapped
 * copy and leaves the policy's own order alone.
 */
function listed(policy: Policy, { origin, company }: Session) {
  const { product, insured, insurer, title: _, paid, ...rest } = policy
  const document = (kind: string) =>
    `${origin}/index/insurance/${kind}?company=${company.companycode}&no=${policyNo(policy)}`
  return {
    ...rest,
    insurancename: product.insurancename,
    insurancetypename: insurer,
    paid: Number(paid),
    policy_no: paid ? policyNo(policy) : '',
    elepolicy: paid ? document('policy') : '',
    eleinvoice: paid ? document('invoice') : '',
    aunties: insured.map(listedInsured).sort((a, b) => a.process - b.process || b.id - a.id),
  }
}

/** By `type`. */
const filters: ((policy: Policy) => boolean)[] = [
  () => true,
  ({ paid, endtime }) => paid && endtime > now() && endtime < now() + 30 * day,
  ({ paid, endtime }) => paid && endtime <= now(),
  ({ paid }) => !paid,
]

type Order = {
  insurancecode: string
  yearmonth: number
  quantity: number
  auntie?: string
  title_id?: number
}

type Substitution = { insuranceId: number; oldAuntieIds?: string; newAunties?: string }

export const endpoints: Endpoints<Session> = {
  'insurance/typelist': () => ({ list: insurers }),

  'insurance/index': () => ({
    list: insuranceProducts.map(({ protectItems: _, tips: __, ...product }) => product),
  }),

  'insurance/productDetails': ({ insurancecode }: { insurancecode: string }) => {
    const { protectItems, tips } = productOf(insurancecode)
    return { protectItems, tips }
  },

  'insurance/create': (
    { insurancecode, yearmonth, quantity, auntie, title_id }: Order,
    session,
  ) => {
    const product = productOf(insurancecode)
    const insured = auntiesWithCodes(session, auntie).map(auntie =>
      newInsured(nextNumber(), auntie),
    )
    const policy = newPolicy({ id: nextNumber(), product, yearmonth, quantity, insured })
    // The price is worked out by newPolicy, so the policy has to be built before it can be judged.
    // Writing it as not greater than 0 also catches NaN, which `money <= 0` would let through.
    // Nothing has been stored yet, so a refusal leaves no trace.
    if (!periods[yearmonth] || !(policy.money > 0)) throw new Refusal('该产品不支持所选的保险期限')
    const titles = stores(session).flatMap(store => store.titles)
    // Titles from all stores are accepted. A missing or unknown title_id leaves the title
    // undefined and does not stop the purchase.
    policy.title = titles.find(({ id }) => id === title_id)?.title
    policies(session).unshift(policy)
    return { id: policy.id }
  },

  'insurance/onlinePayUrl': (
    { insuranceId, paytype }: { insuranceId: number; paytype: string },
    session,
  ) => {
    const order = policyOf(session, insuranceId)
    // An unpaid policy cannot be paid once its start has come, since cover would then begin in the
    // past.
    if (!order.paid && order.starttime <= now()) throw new Refusal('支付已过期，请重新投保')
    const address = payPage(paytype, { order, subject: order.product.insurancename }, session)
    // WeChat first wants to know who pays.
    return paytype === 'wechat' ? { authUrl: address } : { payUrl: address }
  },

  'insurance/insurances': (
    { type = 0, keyword = '', ...paging }: Paging & { type?: number; keyword?: string },
    session,
  ) => {
    // A type outside the filters has no function, so it finds nothing and does not fail: 0 is all,
    // 1 ends within 30 days, 2 has ended, 3 is unpaid. The keyword needs to occur in the name of
    // just one insured person.
    const found = policies(session).filter(
      policy =>
        filters[type]?.(policy) &&
        policy.insured.some(({ username }) => username.includes(keyword.trim())),
    )
    return paged(found, paging, policy => listed(policy, session))
  },

  'insurance/applySubstitute': (
    { insuranceId, oldAuntieIds = '', newAunties }: Substitution,
    session,
  ) => {
    // All checks come before the first change, so a refused substitution leaves the policy
    // untouched.
    const policy = policyOf(session, insuranceId)
    if (!policy.paid || policy.endtime <= now()) throw new Refusal('保单不在保障期内')
    if (policy.substitutes >= policy.max_substitutes) throw new Refusal('保单换人额度已用完')
    // Only people without an end date can be swapped out, so someone already leaving cannot be
    // named a second time in a later request.
    const staying = policy.insured.filter(({ leaves }) => leaves === Infinity)
    // An empty list still yields one entry, which Number turns into 0 and which is then looked up
    // like any other id.
    const outgoing = oldAuntieIds
      .split(',')
      .map(id => find(staying, entry => entry.id === Number(id), '该阿姨已申请下保'))
    const incoming = auntiesWithCodes(session, newAunties)
    if (incoming.length !== outgoing.length) throw new Refusal('上保和下保的人数不一致')
    // Compares usercode because id is given anew to each entry of a policy. `staying` still holds
    // those about to leave, so nobody can be swapped for themselves.
    const twice = incoming.find(({ usercode }) =>
      staying.some(entry => entry.usercode === usercode),
    )
    if (twice) throw new Refusal(`${twice.username}已在该保单中`)

    // `joins` follows the spread to replace the start that newInsured set.
    const added = incoming.map(auntie => ({
      ...newInsured(nextNumber(), auntie),
      joins: midnight(1),
    }))
    // The entries are the policy's own objects, so this changes the stored policy. They leave at
    // the very midnight the new ones join, which keeps the number of people covered the same.
    for (const entry of outgoing) entry.leaves = midnight(1)
    policy.insured.push(...added)
    // Counts requests and not people: swapping three for three uses up one substitution.
    policy.substitutes++
    return { aunties: added.map(listedInsured) }
  },
}
