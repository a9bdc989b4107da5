/*
 * Rebuilds the money bookings of the demonstration from contracts, orders and top-ups. One helper
 * for each source maps its records to the booking shape with a user and a `createtime` added, and
 * `pastBookings` joins the three lists, drops what lies in the future and sorts the rest. Amounts
 * are in cents and times in seconds. Nothing is stored here: each call derives the list again from
 * the collections.
 */
import { isDemonstration, type Owner } from '../../base/memory'
import { random } from '../../base/random'
import { day, hour, now } from '../../base/time'
import type { User } from '../company/staff'
import type { Customer } from '../customers/customers'
import { fromBalance } from '../orders/order-records'
import { saleOrders } from '../orders/sale-orders'
import { accounts } from './accounts'
import { movements } from './balances'
import type { Booking } from './books'
import { contracts } from './contracts'

type PastBooking = Booking & { user: User; createtime: number }

/** What the demonstration's contracts, orders and top-ups have brought in and cost, oldest first. */
export function pastBookings(owner: Owner): PastBooking[] {
  // The filter matters for contracts, whose bookings are dated up to 31 days after signing.
  return [...ofContracts(owner), ...ofOrders(owner), ...ofTopUps(owner)]
    .filter(booking => booking.createtime <= now())
    .sort((a, b) => a.createtime - b.createtime)
}

/** Who entered the customer, in the store that they belong to. */
const clerkOf = ({ creator }: Customer) => ({ ...creator, switchstoreid: creator.storeid })

/** The wallet, cash and WeChat, which all stores use. */
const commonAccount = (owner: Owner, index: number) => accounts(owner)[index % 3]?.accountcode ?? ''

const sundries = ['办公用品', '门店水电费', '宣传单印刷', '培训教室茶水']

function ofContracts(owner: Owner): PastBooking[] {
  const faker = random(14)
  return contracts(owner)
    .filter(contract => isDemonstration(contract.unicode))
    .flatMap(({ unicode: contractunicode, customer, engagements, createtime: signed }, index) => {
      // The last engagement supplies the auntie and the wages, so the list must hold at least one.
      const { auntie, contractauntieid, ...first } = engagements.at(-1) ?? engagements[0]
      // Yuan to cents: wages of 6,000 become 600,000, and the fee of a fifth below 120,000.
      const wages = first.wages * 100
      const ofCustomer = { customer, contractunicode }
      const ofAuntie = { auntie, contractunicode, contractauntieid }
      // Drawn for each contract, used or not, so the later draws do not depend on `index % 4`. The
      // subject 杂项 has `inout` 0, hence the explicit 2 for money paid.
      const sundry = { inout: 2, comment: faker.helpers.arrayElement(sundries) }
      // `after` is the delay from signing in seconds. Contracts 0, 4, 8 and so on get the sundry
      // expense too.
      const bookings = [
        { after: 0, subject: '中介费', totalmoney: wages / 5, comment: '签约', ...ofCustomer },
        { after: hour, subject: '管理费', totalmoney: 30_000, ...ofAuntie },
        { after: 2 * day, subject: '服务费', totalmoney: wages, ...ofCustomer },
        { after: 31 * day, subject: '阿姨工资', totalmoney: wages, comment: '首月', ...ofAuntie },
        ...(index % 4 ? [] : [{ after: day, subject: '杂项', totalmoney: 8_650, ...sundry }]),
      ]
      return bookings.map(({ after, ...booking }) => ({
        ...booking,
        accountcode: commonAccount(owner, index),
        user: clerkOf(customer),
        createtime: signed + after,
      }))
    })
}

/** What is paid from a customer's balance came in with the top-up. */
function ofOrders(owner: Owner): PastBooking[] {
  // Demonstration orders are paid at the moment of their creation. `payOrder` stamps the present
  // time and settles the money itself, so orders paid that way must stay out.
  return saleOrders(owner)
    .filter(order => isDemonstration(order.orderid) && order.paytime === order.createtime)
    .filter(order => order.accountcode !== fromBalance && order.ordermoney > 0)
    .map(({ customer, accountcode, ordermoney, job, paytime }) => ({
      subject: '订单收款',
      accountcode,
      totalmoney: ordermoney,
      customer,
      comment: job.employname,
      user: clerkOf(customer),
      createtime: paytime,
    }))
}

/** A top-up of this very moment books itself. */
function ofTopUps(owner: Owner): PastBooking[] {
  return movements(owner)
    .filter(({ cash, createtime }) => cash > 0 && createtime <= now() - hour)
    .map(({ customer, cash, createtime }, index) => ({
      subject: '余额充值',
      accountcode: commonAccount(owner, index),
      totalmoney: cash,
      customer,
      user: clerkOf(customer),
      createtime,
    }))
}
