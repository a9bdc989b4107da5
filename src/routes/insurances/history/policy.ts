import { formatYMD } from '#/base/dates/dates'
import type {
  InsuranceListItem,
  InsuranceListItemAuntie,
} from '#/models/api/insurance/policy-content'
import { InsurancePeriod } from '#/models/values/insurance-period'

export type Policy = InsuranceListItem
export type Insured = InsuranceListItemAuntie

export const substitution = { leaving: 0, joining: 2 }

export const hasLeft = ({ process }: Insured) => process === 2

const hasPassed = (time: Date | undefined) => !time || time <= new Date()

/** Cover that has begun can no longer be paid for. */
export const isPayExpired = ({ paid, startTime }: Policy) => !paid && hasPassed(startTime)

export const isExpired = (policy: Policy) => hasPassed(policy.endTime) || isPayExpired(policy)

export const canSubstitute = (policy: Policy) =>
  policy.paid &&
  !isExpired(policy) &&
  policy.period === InsurancePeriod.year &&
  policy.substitutes < policy.maxSubstitutes

/** The policy once the service has taken an application to replace some of its aunties. */
export function substituted(
  policy: Policy,
  outgoing: readonly Insured[],
  incoming: readonly Insured[],
): Policy {
  const marked = policy.aunties.map(auntie =>
    outgoing.some(({ id }) => id === auntie.id)
      ? { ...auntie, substituteStatus: substitution.leaving }
      : auntie,
  )
  return {
    ...policy,
    substitutes: policy.substitutes + 1,
    aunties: [...marked, ...incoming].sort((a, b) => a.process - b.process || b.id - a.id),
  }
}

/** "家政无忧(3个月)". */
export function productTitle({ productName, period, quantity }: Policy) {
  if (!period) return productName
  const counts = { 年: '', 月: quantity > 1 ? `${quantity}个` : '', 天: Math.max(quantity, 1) }
  return `${productName}(${counts[period.name]}${period.name})`
}

export function coverText({ startTime, endTime }: Policy) {
  if (!startTime) return '-'
  return endTime ? `${formatYMD(startTime)} - ${formatYMD(endTime)}` : formatYMD(startTime)
}

/** "王秀英、李桂兰等3人的家政无忧电子保单". */
export function documentTitle({ aunties, productName }: Policy, kind: string) {
  const [first, second] = aunties
  const names = second ? `${first?.name}、${second.name}等${aunties.length}人` : first?.name
  return `${names ? `${names}的` : ''}${productName}${kind}`
}
