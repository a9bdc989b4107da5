import { companyCollection, isDemonstration } from '../../base/memory'
import { find, groupBy } from '../../base/rows'
import type { Session } from '../../endpoint'
import type { Place } from '../orders/order-records'
import { saleOrders } from '../orders/sale-orders'
import type { Customer } from './customers'

/** An entry of a customer's address book. */
export type Address = { addressid: number; customer: Customer; place: Place; isDefault: boolean }

/** Where the newest orders went: the customer's home and, for some, that of their parents. */
const addresses = companyCollection<Address[]>(owner =>
  groupBy(
    saleOrders(owner).filter(order => isDemonstration(order.orderid)),
    order => order.customer,
  )
    .flatMap(([customer, orders], index) =>
      orders.slice(0, [2, 1, 1, 0][index % 4]).map(({ place }, rank) => {
        const parent = {
          contactname: `${customer.username[0]}妈妈`,
          contactmobile: customer.urgentmobile || customer.mobile,
        }
        return { customer, place: { ...place, ...(rank > 0 && parent) }, isDefault: rank === 0 }
      }),
    )
    .map((address, index) => ({ ...address, addressid: index + 1 })),
)

/** The default one first. */
export const addressesOf = (session: Session, customer: Customer) =>
  addresses(session)
    .filter(address => address.customer === customer)
    .sort((a, b) => Number(b.isDefault) - Number(a.isDefault))

export const addressOf = (session: Session, customer: Customer, addressid: number) =>
  find(addressesOf(session, customer), row => row.addressid === addressid, '地址不存在')

/** A customer's first address is the default one. */
export function addAddress(session: Session, customer: Customer, place: Place) {
  const addressid = addresses(session).length + 1
  const isDefault = !addressesOf(session, customer).length
  addresses(session).push({ addressid, customer, place, isDefault })
  return addressid
}

/** What a request says of a place, over what is known of it already. */
export const placeFrom = (sent: Partial<Place>, known?: Place): Place => ({
  provinceid: sent.provinceid ?? known?.provinceid ?? 0,
  cityid: sent.cityid ?? known?.cityid ?? 0,
  areaid: sent.areaid ?? known?.areaid ?? 0,
  address: sent.address ?? known?.address ?? '',
  geolng: sent.geolng ?? known?.geolng ?? '',
  geolat: sent.geolat ?? known?.geolat ?? '',
  contactname: sent.contactname ?? known?.contactname ?? '',
  contactmobile: sent.contactmobile ?? known?.contactmobile ?? '',
})
