import { companyCollection, type Owner } from '../../base/memory'
import { Refusal } from '../../base/refusal'
import { find, sum } from '../../base/rows'
import { now } from '../../base/time'
import type { Auntie } from '../aunties/aunties'
import type { User } from '../company/staff'
import type { Customer } from '../customers/customers'
import { accounts } from './accounts'
import { pastBookings } from './past-bookings'
import { subjects } from './subjects'

export const receipt = 1
export const payment = 2

/** Money that came in or went out. */
export type Booking = {
  /** The name or the code of one of the company's `subjects`, which gives direction and party. */
  subject: string
  accountcode: string
  /** Cents. */
  totalmoney: number
  /** Only where the subject serves both directions, or every party. */
  inout?: number
  type?: number
  customer?: Customer
  auntie?: Auntie
  /** Of somebody who is not in the register. */
  mobile?: string
  contractunicode?: string
  contractauntieid?: number
  comment?: string
}

export type Entry = ReturnType<typeof newEntry>

/** All the money of an agency, oldest first. Ledgers, wallet and contracts are views of it. */
const books = companyCollection<Entry[]>(owner => {
  const entries: Entry[] = []
  for (const { user, createtime, ...booking } of pastBookings(owner)) {
    entries.push({ ...newEntry(entries, { ...owner, user }, booking), createtime })
  }
  return entries
})

/**
 * Enters a receipt or payment in the store where the user works. It may be refused, so call it
 * before anything else is changed:
 *
 *     book(session, { subject: '订单收款', accountcode, totalmoney: toCents(money), customer })
 */
export function book(session: Owner & { user: User }, booking: Booking) {
  const entries = books(session)
  const entry = newEntry(entries, session, booking)
  if (entry.isWallet && entry.balance < 0) throw new Refusal('禾米账户余额不足')
  entries.push(entry)
}

/** Requests carry yuan. 19.99 × 100 is not quite 1999. */
export const toCents = (yuan = 0) => Math.round(yuan * 100)

/** Newest first. */
export const entriesOf = (owner: Owner, matches: (entry: Entry) => boolean) =>
  books(owner).filter(matches).reverse()

/** What was booked on a contract for its customer or, with her id, for one of its aunties. */
export function contractMoney(owner: Owner, contractunicode: string, contractauntieid?: number) {
  const entries = entriesOf(
    owner,
    entry =>
      entry.contractunicode === contractunicode && entry.contractauntieid === contractauntieid,
  )
  const total = (inout: number) =>
    sum(entries, entry => (entry.inout === inout ? entry.totalmoney : 0))
  return { incomemoney: total(receipt), paymoney: total(payment), list: entries.map(listedEntry) }
}

export const listedEntry = ({ customer, auntie, ...entry }: Entry) => ({
  inout: entry.inout,
  type: entry.type,
  typecode: entry.typecode,
  accountcode: entry.accountcode,
  totalmoney: entry.totalmoney,
  balance: entry.balance,
  customerid: customer?.unicode,
  customername: customer?.username,
  unicode: auntie?.unicode,
  auntiename: auntie?.username,
  mobile: entry.mobile,
  truename: entry.truename,
  comment: entry.comment,
  createtime: entry.createtime,
})

function newEntry(
  before: { accountcode: string; storeid: number; balance: number }[],
  session: Owner & { user: User },
  { subject: named, ...booking }: Booking,
) {
  const { accountcode, totalmoney } = booking
  if (!Number.isSafeInteger(totalmoney) || totalmoney <= 0) throw new Refusal('金额不正确')
  const subject = find(
    subjects(session),
    ({ typecode, typename }) => typecode === named || typename === named,
    '收付款类型不存在',
  )
  const account = find(accounts(session), row => row.accountcode === accountcode, '账户不存在')
  const inout = booking.inout ?? subject.inout
  if (inout !== receipt && inout !== payment) throw new Refusal('请选择收款或付款')

  // The wallet is the whole agency's; of the other accounts each store keeps its own count.
  const isWallet = account.syspay === 1
  const { switchstoreid: storeid, truename } = session.user
  const last = before.findLast(
    entry => entry.accountcode === accountcode && (isWallet || entry.storeid === storeid),
  )
  return {
    ...booking,
    inout,
    type: booking.type ?? subject.type,
    typecode: subject.typecode,
    isWallet,
    balance: (last?.balance ?? 0) + (inout === receipt ? totalmoney : -totalmoney),
    storeid,
    truename,
    createtime: now(),
  }
}
