/*
 * Checks the books from outside: that the demonstration's balances stay at zero or above, and that
 * contract money is kept apart by party.
 */
import { beforeEach, expect, test } from 'vitest'
import { reset } from '../../base/memory'
import { find } from '../../base/rows'
import { companies } from '../company/companies'
import { staffOf } from '../company/staff'
import { book, contractMoney, entriesOf, toCents } from './books'
import { contracts } from './contracts'

// `book` adds to books that the tests share, so each test begins with a reset.
beforeEach(reset)

test('the demonstration never spends what an account does not hold', () => {
  for (const company of companies()) {
    // Past bookings are entered without the refusal that `book` has for the wallet, so an
    // overdraft would show up here.
    expect(entriesOf({ company }, entry => entry.balance < 0)).toEqual([])
  }
})

test('a contract keeps the money of its customer apart from that of its auntie', () => {
  const company = find(companies(), () => true)
  const session = { company, user: find(staffOf({ company }), () => true) }
  const { customer, engagements } = find(contracts(session), () => true)
  const { auntie } = engagements[0]
  // A1002 is not the wallet, so no balance is required for the payments. `book` does not look the
  // contract number up.
  const onContract = { accountcode: 'A1002', contractunicode: 'H200000' }

  // Both amounts need the rounding in `toCents`: 0.29 × 100 comes out just below 29.
  book(session, { ...onContract, subject: '服务费', totalmoney: toCents(19.99), customer })
  book(session, { ...onContract, subject: '赔偿', totalmoney: toCents(0.29), customer })
  book(session, {
    ...onContract,
    subject: '阿姨工资',
    totalmoney: 500,
    auntie,
    contractauntieid: 7,
  })

  // Without an id, entries that carry one are left out, so the wages of 500 do not appear in
  // `paymoney`.
  expect(contractMoney(session, 'H200000')).toMatchObject({ incomemoney: 1999, paymoney: 29 })
  expect(contractMoney(session, 'H200000', 7)).toMatchObject({
    incomemoney: 0,
    paymoney: 500,
    list: [{ auntiename: auntie.username, inout: 2 }],
  })
})
