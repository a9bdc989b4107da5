/*
 * Tests that tell whether a customer matches a filter, each taking the customer and the wanted
 * value as text.
 */
import { holds } from '../../base/code-lists'
import { isUrgent } from '../register'
import type { Customer } from './customers'

export const customerFilters = {
  keyword: (customer: Customer, text: string) =>
    customer.username.includes(text) || customer.mobile.includes(text),
  // One matching job is enough, and a customer without jobs does not match.
  employ: (customer: Customer, codes: string) => customer.employ.some(code => holds(codes, code)),
  tagcode: (customer: Customer, codes: string) => customer.tagcode.some(code => holds(codes, code)),
  adminunicode: (customer: Customer, code: string) => customer.admin.unicode === code,
  urgentstatus: isUrgent,
}
