import { addDays } from '#/base/dates/dates'
import { addMonths } from '#/base/dates/months'
import { normalize } from '#/base/numbers'
import type { Company, Product } from '#/models/api/insurance/catalogue-content'
import { InsurancePeriod } from '#/models/values/insurance-period'

export type Insurer = Company & { products: readonly Product[] }

/** What is to be bought for each auntie, as far as it has been chosen. */
export interface Cover {
  insurer?: Insurer
  product?: Product
  period?: InsurancePeriod
  quantity?: number
}

const { day, month, year } = InsurancePeriod

export const firstCover: Cover = { period: year, quantity: 1 }

export function unitPrice({ product, period }: Cover) {
  if (!product) return 0
  if (period === day) return product.dayPrice
  return period === month ? product.monthPrice : product.yearPrice
}

export const periodsOf = (product: Product | undefined) =>
  InsurancePeriod.values.filter(period => unitPrice({ product, period }) > 0)

/** Keeps of each choice what the one before it allows, and else takes the first on offer. */
export function normalizeCover({ insurer, ...wanted }: Cover): Cover {
  const products = insurer?.products ?? []
  const product = products.find(({ code }) => code === wanted.product?.code) ?? products[0]
  const periods = periodsOf(product)
  const period = periods.find(period => period === wanted.period) ?? periods[0]
  return { insurer, product, period, quantity: normalizeQuantity(wanted.quantity, period) }
}

export function normalizeQuantity(quantity: number | undefined, period: Cover['period']) {
  // Also from an empty field, into which nothing could be typed.
  if (period === year) return 1
  if (quantity === undefined || !period) return undefined
  return normalize(quantity, 1, period === day ? 364 : 7)
}

/** The same choices among insurers that have been loaded anew. */
export function reselectCover(cover: Cover, insurers: readonly Insurer[]) {
  const insurer = insurers.find(({ code }) => code === cover.insurer?.code) ?? insurers[0]
  return normalizeCover({ ...cover, insurer })
}

/** The first and the last day: cover begins on the day after the purchase. */
export function coverDays(period: InsurancePeriod, quantity: number, now = new Date()) {
  const start = addDays(now, 1)
  if (period === day) return { start, end: addDays(start, quantity - 1) }
  const months = period === month ? quantity : 12
  return { start, end: addDays(addMonths(start, months), -1) }
}
