/*
 * Describes the answer that lists customers with their own birthday and the baby's; either day may
 * be undefined, so check it before use.
 */
import { integer, list, named, record, text } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'

const BirthCustomer = record({
  customerUnicode: named('customerid', text),
  customerName: named('customername', text),
  contractUnicode: named('contractunicode', text),
  birthday: day,
  /** The baby's birthday. */
  babyBirthday: named('childbirth', day),
})

export const BirthListResponseContent = record({ total: integer, list: list(BirthCustomer) })
