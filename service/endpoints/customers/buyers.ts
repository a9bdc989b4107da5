/*
 * Serves customers as buyers: a searchable list, a detail page, the history of their balance, and
 * topping up or deducting. Amounts are kept in cents, so they are divided by 100 when sent and
 * pass through toCents when received. A balance is not edited directly: pay adds a signed
 * movement, and financelist reads the movements back.
 */
import { masked } from '../../base/mobile'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { sum } from '../../base/rows'
import { now } from '../../base/time'
import { storeName } from '../../data/company/stores'
import { addressesOf } from '../../data/customers/addresses'
import { type Customer, customerOf, customers } from '../../data/customers/customers'
import { balanceOf, movements } from '../../data/money/balances'
import { book, payment, receipt, toCents } from '../../data/money/books'
import { orderStatuses, visitStatuses } from '../../data/orders/order-records'
import { saleOrders } from '../../data/orders/sale-orders'
import type { Endpoints, Session } from '../../endpoint'

// All amounts on these endpoints are yuan.

type Query = Paging & { sorttype?: string; keyword?: string; mobile?: string }

/**
 * Both amounts are sent without a sign; the direction comes from inout alone.
 */
type Pay = {
  customerid: string
  inout: number
  accountcode?: string
  cash?: number
  giftcash?: number
  commentpay?: string
}

const standingOrders = (session: Session) =>
  saleOrders(session).filter(order => order.orderstatus !== orderStatuses.cancelled)

/**
 * Shared by list and detail, so both show the same basic fields. The avatar folder is chosen by
 * whether the name ends in 先生.
 */
const inBrief = (customer: Customer, session: Session) => ({
  avatar: session.file(
    `${customer.username.endsWith('先生') ? 'male' : 'female'}/${customer.unicode}.png`,
  ),
  customercode: customer.usercode,
  customername: customer.username,
  provinceid: customer.provinceid,
  cityid: customer.cityid,
  areaid: customer.areaid,
  address: customer.address || undefined,
  geolng: customer.geolng,
  geolat: customer.geolat,
  truename: customer.creator.truename,
  balance: balanceOf(session, customer).balance / 100,
  remark: customer.remark,
  createtime: customer.createtime,
})

/** The list is that of the store the user works in; a number is looked for in all of them. */
function matches(customer: Customer, { keyword = '', mobile }: Query, session: Session) {
  // A search by number ends here, so neither the store nor the keyword matters for it.
  if (mobile !== undefined) return customer.mobile.includes(mobile.trim())
  if (customer.creator.storeid !== session.user.switchstoreid) return false
  const mentions = (text: string) => text.includes(keyword.trim())
  // Saved addresses are searched as well, so a customer can be found by a place other than the
  // main address.
  return (
    [customer.username, customer.mobile, customer.address].some(mentions) ||
    addressesOf(session, customer).some(({ place }) => mentions(place.address))
  )
}

/**
 * In financelist the sign of cash plus giftcash gives the direction, and the amount is shown
 * without it: -3000 and -500 become a payment of 35. It filters by id without looking the customer
 * up, so an unknown id gives an empty list.
 */
export const endpoints: Endpoints<Session> = {
  'customer/listforservice': (query: Query, session) => {
    const oldestFirst = standingOrders(session).reverse()
    // A later entry for the same customer overwrites an earlier one, hence the reversed order:
    // with purchases at 100, 200 and 300, the map ends up holding 300.
    const lastBuys = new Map(oldestFirst.map(order => [order.customer, order.createtime]))
    // Customers who never bought get 0 and so come last when sorting by purchase.
    const timeOf = (customer: Customer) =>
      query.sorttype === 'lastbuytime' ? (lastBuys.get(customer) ?? 0) : customer.createtime
    const found = customers(session)
      .filter(customer => matches(customer, query, session))
      .sort((a, b) => timeOf(b) - timeOf(a))
    // Rows are built by the callback given to paged, with numbers masked for display.
    return paged(found, query, customer => ({
      ...inBrief(customer, session),
      id: customer.unicode,
      mobileshow: masked(customer.mobile),
      mobilebakshow: masked(customer.urgentmobile),
      lastbuytime: lastBuys.get(customer) ?? 0,
    }))
  },

  'customer/detailforservice': ({ id }: { id: string }, session) => {
    const customer = customerOf(session, id)
    const { cash, giftcash } = balanceOf(session, customer)
    const orders = standingOrders(session).filter(order => order.customer === customer)
    return {
      ...inBrief(customer, session),
      unicode: customer.unicode,
      mobile: masked(customer.mobile),
      mobilebak: masked(customer.urgentmobile),
      storename: storeName(session, customer.creator.storeid),
      cash: cash / 100,
      giftcash: giftcash / 100,
      totalsum: sum(orders, order => (order.paytime ? order.ordermoney : 0)) / 100,
      totaltimes: orders.length,
      servedtimes: orders
        .flatMap(order => order.visits)
        .filter(visit => visit.serviceorderstatus === visitStatuses.done).length,
      lastbuytime: orders[0]?.createtime ?? 0,
    }
  },

  'customer/financelist': ({ customerid, ...paging }: { customerid: string } & Paging, session) =>
    paged(
      movements(session)
        .filter(({ customer }) => customer.unicode === customerid)
        .map(({ cash, giftcash, remark, truename, createtime }) => ({
          inout: cash + giftcash > 0 ? receipt : payment,
          totalmoney: Math.abs(cash + giftcash) / 100,
          comment: remark,
          truename,
          createtime,
        })),
      paging,
    ),

  'customer/pay': ({ customerid, inout, accountcode = '', commentpay, ...yuan }: Pay, session) => {
    const customer = customerOf(session, customerid)
    const cash = toCents(yuan.cash)
    const giftcash = toCents(yuan.giftcash)
    const total = cash + giftcash
    // Negative parts are refused one by one, since a positive sum could hide them. The total must
    // be a whole number of cents within the exact integer range, and not zero.
    if (cash < 0 || giftcash < 0 || !total || !Number.isSafeInteger(total))
      throw new Refusal('金额不正确')
    // Any inout other than receipt is treated as a deduction.
    const isTopUp = inout === receipt
    if (!isTopUp) {
      const left = balanceOf(session, customer)
      // The floor of 0 matters when the cash balance is negative: at -500, a deduction of gift
      // money alone has cash 0, and 0 > -500 would refuse it.
      if (cash > Math.max(0, left.cash)) throw new Refusal('本金余额不足')
      if (giftcash > left.giftcash) throw new Refusal('赠金余额不足')
    } else if (cash) {
      // Only cash received goes into the books. A top-up of gift money alone brings in none, and
      // deductions are not booked here either.
      book(session, {
        subject: '余额充值',
        accountcode,
        totalmoney: cash,
        customer,
        comment: commentpay,
      })
    }
    // Written last, after every check and the booking, so a refusal leaves no movement behind.
    // Deducting 100 yuan cash and 20 gift stores -10000 and -2000. An empty comment is filtered
    // out, which leaves the remark without a trailing colon.
    movements(session).unshift({
      customer,
      cash: isTopUp ? cash : -cash,
      giftcash: isTopUp ? giftcash : -giftcash,
      remark: [isTopUp ? '充值' : '扣减', commentpay].filter(Boolean).join('：'),
      truename: session.user.truename,
      createtime: now(),
    })
    return {}
  },
}
