/*
 * Derives bookings from the demonstration's contracts, with wages, signing time and most accounts
 * drawn at random. Each contract yields four or five bookings at fixed delays from its signing;
 * those not yet due are dropped and the rest sorted by time. Draws are made contract by contract,
 * so an extra one changes the figures after it.
 */
import { isDemonstration, type Owner } from '../memory'
import { random } from '../random'
import { day, hour, now } from '../time'
import { accounts } from './accounts'
import type { Booking } from './books'
import { contracts } from './contracts'
import type { User } from './staff'

type PastBooking = Booking & { user: User; createtime: number }

const sundries = ['办公用品', '门店水电费', '宣传单印刷', '培训教室茶水']

/** What the demonstration's contracts have brought in and cost so far, oldest first. */
export function pastBookings(owner: Owner): PastBooking[] {
  const faker = random(14)
  const [wallet, ...others] = accounts(owner).slice(0, 3)
  // Without any account there is nothing to book into.
  if (!wallet) return []

  return contracts(owner)
    .filter(contract => isDemonstration(contract.unicode))
    .flatMap(({ unicode: contractunicode, customer, auntie, ...contract }, index) => {
      // Every third contract uses the first account, the others one of the next two.
      const { accountcode } = index % 3 ? faker.helpers.arrayElement(others) : wallet
      // In cents, from 4,500 to 12,000 yuan in steps of 100.
      const wages = faker.number.int({ min: 45, max: 120 }) * 10_000
      // Signing is set 24 to 32 hours before `auntiestime`.
      const signed = contract.auntiestime - faker.number.int({ min: day, max: day + 8 * hour })
      const ofCustomer = { customer, contractunicode }
      const ofAuntie = { auntie, contractunicode, contractauntieid: contract.contractauntieid }
      const sundry = { inout: 2, comment: faker.helpers.arrayElement(sundries) }
      const bookings = [
        { after: 0, subject: '中介费', totalmoney: wages / 5, comment: '签约', ...ofCustomer },
        { after: hour, subject: '管理费', totalmoney: 30_000, ...ofAuntie },
        { after: 2 * day, subject: '服务费', totalmoney: wages, ...ofCustomer },
        { after: 31 * day, subject: '阿姨工资', totalmoney: wages, comment: '首月', ...ofAuntie },
        ...(index % 4 ? [] : [{ after: day, subject: '杂项', totalmoney: 8_650, ...sundry }]),
      ]
      const user = { ...customer.creator, switchstoreid: customer.creator.storeid }
      // `after` is taken out here and becomes the absolute `createtime`.
      return bookings.map(({ after, ...booking }) => ({
        ...booking,
        accountcode,
        user,
        createtime: signed + after,
      }))
    })
    .filter(booking => booking.createtime < now())
    .sort((a, b) => a.createtime - b.createtime)
}
