/*
 * Books payments and lists them, together with the subjects they are booked under. A payment is
 * checked against the accounts of the store the user has switched to, tied to a customer or an
 * auntie depending on its type, and handed to book. The list reads the entries back, either for
 * one person or for that store.
 */
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { find, findOrAdd } from '../../base/rows'
import { aunties } from '../../data/aunties/aunties'
import { customers } from '../../data/customers/customers'
import { accountsOfStore } from '../../data/money/accounts'
import { book, entriesOf, listedEntry, toCents } from '../../data/money/books'
import { contractOf } from '../../data/money/contracts'
import { subjects } from '../../data/money/subjects'
import type { Endpoints, Session } from '../../endpoint'

type PayRequest = {
  typecode: string
  accountcode: string
  totalmoney: number
  inout: number
  type: number
  customerid?: string
  unicode?: string
  mobile?: string
  contractunicode?: string
  contractauntieid?: number
  comment?: string
}

type NewSubject = { typename: string; inout: number; type: number }

/** By code; else by number, which need not be in the register. */
function partyOf<T extends { unicode: string; mobile: string }>(
  people: T[],
  unicode?: string,
  mobile?: string,
) {
  // With neither a code nor a number the strict lookup is used. An unknown number gives undefined,
  // and the payment is then booked with the mobile alone.
  if (unicode || !mobile) return find(people, person => person.unicode === unicode)
  return people.find(person => person.mobile === mobile)
}

export const endpoints: Endpoints<Session> = {
  'finance/typelist': (_, session) => paged(subjects(session)),

  'finance/typeadd': ({ typename, inout, type }: NewSubject, session) => {
    // Name, inout and type together identify a subject, so repeating a request returns the
    // existing typecode, while the same name with another inout gets a new one.
    const { typecode } = findOrAdd(
      subjects(session),
      subject => subject.typename === typename && subject.inout === inout && subject.type === type,
      () => ({ typecode: String(nextNumber()), typename, inout, type, sysdata: 0 }),
    )
    return { typecode }
  },

  'finance/pay': ({ typecode, customerid, unicode, ...request }: PayRequest, session) => {
    const { type, mobile, accountcode, contractunicode } = request
    const usable = accountsOfStore(session, session.user.switchstoreid)
    // The row found is not used: this call and the next are checks, and they must come before book
    // so that a failed one leaves no entry.
    find(usable, account => account.accountcode === accountcode, '该账户在本门店不可用')
    if (contractunicode) contractOf(session, contractunicode)
    // Type 0 has a customer and type 1 an auntie; another type has neither. totalmoney follows the
    // spread because it replaces the amount as sent.
    book(session, {
      ...request,
      subject: typecode,
      totalmoney: toCents(request.totalmoney),
      customer: type === 0 ? partyOf(customers(session), customerid, mobile) : undefined,
      auntie: type === 1 ? partyOf(aunties(session), unicode, mobile) : undefined,
    })
    return {}
  },

  'finance/paylist': (request: Paging & { type?: number; unicode?: string }, session) => {
    const { type, unicode } = request
    // With a unicode the entries of that person are taken from whatever store they were booked in.
    // An entry with both an auntie and a customer counts as the auntie's here.
    const entries = entriesOf(session, entry =>
      unicode
        ? (entry.auntie ?? entry.customer)?.unicode === unicode
        : entry.storeid === session.user.switchstoreid,
    )
    const ofType = entries.filter(entry => type === undefined || entry.type === type)
    return paged(ofType, request, listedEntry)
  },
}
