import { expect, test } from 'vitest'
import { formatYMD } from '#/base/dates/dates'
import { InsurancePeriod } from '#/models/values/insurance-period'
import { coverDays, firstCover, normalizeCover, reselectCover } from './cover'

const { day, month, year } = InsurancePeriod

const product = (code: string, dayPrice: number, monthPrice: number, yearPrice: number) => ({
  code,
  name: code,
  dayPrice,
  monthPrice,
  yearPrice,
})
const any = product('any', 1, 10, 100)
const short = product('short', 1, 10, 0)
const yearly = product('yearly', 0, 0, 100)
const unpriced = product('unpriced', 0, 0, 0)
const insurer = { code: 1, products: [any, short, yearly, unpriced] }

test.each([
  [any, day, 500, day, 364],
  [any, day, 0, day, 1],
  [any, month, 30, month, 7],
  [any, month, undefined, month, undefined],
  [short, year, 1, day, 1],
  [yearly, day, 30, year, 1],
  [yearly, undefined, undefined, year, 1],
  [unpriced, year, 1, undefined, undefined],
])(
  '%$: a product keeps of period and quantity what it sells',
  (product, wanted, typed, period, quantity) => {
    const cover = normalizeCover({ insurer, product, period: wanted, quantity: typed })
    expect(cover).toEqual({ insurer, product, period, quantity })
  },
)

test('a reload keeps the choice at its new price, and replaces what is gone', () => {
  const cover = { ...firstCover, insurer, product: yearly }
  const dearer = { ...yearly, yearPrice: 120 }
  const other = { code: 2, products: [short] }
  expect(reselectCover(cover, [other, { code: 1, products: [any, dearer] }]).product).toBe(dearer)
  expect(reselectCover(cover, [other, { code: 1, products: [any] }]).product).toBe(any)
  expect(reselectCover(cover, [other])).toMatchObject({ insurer: other, product: short })
})

test.each([
  ['2027-03-09', day, 1, '2027-03-10 2027-03-10'],
  ['2027-01-31', month, 1, '2027-02-01 2027-02-28'],
  ['2027-01-30', month, 1, '2027-01-31 2027-03-02'],
  ['2027-02-28', year, 1, '2027-03-01 2028-02-29'],
])('cover bought on %s', (bought, period, quantity, days) => {
  const { start, end } = coverDays(period, quantity, new Date(`${bought}T23:30`))
  expect(`${formatYMD(start)} ${formatYMD(end)}`).toBe(days)
})
