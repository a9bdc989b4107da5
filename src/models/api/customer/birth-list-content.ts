import { integer, list, record, text } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'

const BirthCustomer = record({
  customerid: text,
  customername: text,
  contractunicode: text,
  birthday: day,
  /** The baby's birthday. */
  childbirth: day,
})

export const BirthListResponseContent = record({ total: integer, list: list(BirthCustomer) })
