/*
 * Lists, saves and picks the default among a customer's addresses. Every call finds the customer
 * first and reaches addresses only through that customer.
 */
import { masked } from '../../base/mobile'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { addAddress, addressesOf, addressOf, placeFrom } from '../../data/customers/addresses'
import { customerOf } from '../../data/customers/customers'
import type { Place } from '../../data/orders/order-records'
import type { Endpoints, Session } from '../../endpoint'

type OfCustomer = { customerid: string }

/**
 * In the list the masked number follows the spread of place, so it replaces the full one. The
 * default flag goes out as 1 or 0.
 */
export const endpoints: Endpoints<Session> = {
  'customer/addresslist': ({ customerid, ...paging }: OfCustomer & Paging, session) =>
    paged(
      addressesOf(session, customerOf(session, customerid)).map(
        ({ addressid, place, isDefault }) => ({
          ...place,
          addressid,
          contactmobile: masked(place.contactmobile),
          default: Number(isDefault),
        }),
      ),
      paging,
    ),

  'customer/addresssave': (
    { customerid, addressid, ...sent }: OfCustomer & { addressid?: number } & Partial<Place>,
    session,
  ) => {
    const customer = customerOf(session, customerid)
    // A missing or zero addressid means a new address, and its new id is returned.
    if (!addressid) return { addressid: addAddress(session, customer, placeFrom(sent)) }
    const address = addressOf(session, customer, addressid)
    // The present place is handed over along with the sent fields, and the result replaces it
    // whole.
    address.place = placeFrom(sent, address.place)
    return { addressid }
  },

  'customer/addressdefault': (request: OfCustomer & { addressid: number }, session) => {
    const customer = customerOf(session, request.customerid)
    // Looked up before the loop, so a failed lookup leaves the old default in place.
    const chosen = addressOf(session, customer, request.addressid)
    // One pass sets the chosen address and clears the former default.
    for (const address of addressesOf(session, customer)) address.isDefault = address === chosen
    return {}
  },
}
