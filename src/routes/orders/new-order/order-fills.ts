import { jobApi } from '#/api/job-api'
import { orderApi } from '#/api/order-api'
import { orderCustomerApi } from '#/api/order-customer-api'
import { toStringAsGood } from '#/base/numbers'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { basicsUtils } from '#/common/reference/basics-utils'
import { jobUtils } from '#/common/reference/job-utils'
import { staffUtils } from '#/common/reference/staff-utils'
import { authorized } from '#/common/session/failures'
import type { OrderCustomer } from '#/models/api/customer/for-order-content'
import type { SaleOrderDetailsResponseContent } from '#/models/api/order/sale-order-content'
import type { Address } from '#/models/customers/customer-address'
import type { Job } from '#/models/orders/job'
import { locationOf, type Place } from '#/models/places/location-info'
import { withCode } from '#/models/values/codes'
import { loadDefaultAddress } from '#/routes/orders/addresses/load-addresses'
import { isPackage, jobValues, type SubJobItem, type Values } from './order-values'

// What the order form fills in by itself, so that little is typed while the customer waits.

/** Of an entry that the user has chosen from the address book. */
export const addressValues = (address: Address): Values => ({
  address,
  contactName: address.contactName,
  contactMobile: address.contactMobile,
  location: locationOf(address),
})

/** A place that the user did not choose is taken only where it is on the map. */
function mappedLocation(place: Place | undefined) {
  const location = place && locationOf(place)
  return location?.latLng && location
}

const orNothing = <T>(call: Promise<T>) => authorized(call).catch(() => undefined)

/** The default address, else the customer's own, else what is known already. Never fails. */
export async function loadCustomerValues(known: OrderCustomer): Promise<Values> {
  const address = await orNothing(loadDefaultAddress(known.unicode))
  if (address) return { ...addressValues(address), location: mappedLocation(address) }
  const details = await orNothing(orderCustomerApi.details4Order(known.unicode))
  const customer = details ?? known
  return {
    customer,
    address: undefined,
    contactName: customer.name,
    contactMobile: customer.mobile,
    location: mappedLocation(details),
  }
}

type Part = SaleOrderDetailsResponseContent['subJobs'][number]

async function subJobItems(parts: readonly Part[]): Promise<SubJobItem[]> {
  const units = await basicsUtils.jobUnits()
  return parts.map(({ jobCode, jobName, unitId, quantity = 0, unitPrice = 0 }) => ({
    code: jobCode,
    name: jobName,
    unit: withCode(units, unitId)?.name,
    count: toStringAsGood(quantity, 2),
    price: unitPrice.toFixed(2),
  }))
}

/** A package comes with its parts, or not at all. */
export async function loadPackageValues(job: Job) {
  const { subJobs = [] } = await jobApi.details({ code: job.code })
  const parts = subJobs.map(part => ({
    jobCode: part.code,
    jobName: part.name,
    unitId: part.unitId,
    quantity: part.quantity,
    unitPrice: part.price,
  }))
  return jobValues(job, await subJobItems(parts))
}

/** All of the customer's last order but payment, time and crew; nothing where there is none. */
export async function loadLastOrderValues(customerUnicode: string) {
  const { list } = await orderApi.querySaleOrders({ customerUnicode, page: 1, limit: 1 })
  if (!list?.[0]) return undefined
  const order = await orderApi.saleOrderDetails({ orderId: list[0].id })
  // The service refuses one that a colleague has taken off sale only once the customer has paid.
  jobUtils.clearCache()
  const onSale = (await jobUtils.allJobs()).filter(({ status }) => status)
  const job = withCode(onSale, order.jobCode)
  return {
    contactName: order.contactName,
    contactMobile: order.contactMobile,
    location: mappedLocation(order),
    job,
    subJobs: isPackage(job) ? await subJobItems(order.subJobs) : [],
    quantity: order.totalTimes,
    orderAmount: order.orderAmount,
    serviceRemind: order.serviceRemind,
    ...(await extraValues(order)),
  } satisfies Values
}

const unlessBlank = (text?: string) => (isWhiteSpaceOrNull(text) ? undefined : text)

/** A salesperson or a source that the company no longer lists is left out. */
async function extraValues(order: SaleOrderDetailsResponseContent) {
  const { saleStaffCode, referenceCode, saleStaffFee = 0 } = order
  const staffs = unlessBlank(saleStaffCode) ? await staffUtils.all() : []
  const references = unlessBlank(referenceCode) ? await basicsUtils.customerReferences() : []
  return {
    paymentRemark: unlessBlank(order.paymentRemark),
    saleStaff: staffs.find(({ unicode }) => unicode === saleStaffCode),
    saleStaffFee: saleStaffFee > 0 ? saleStaffFee : undefined,
    channelCode: unlessBlank(order.channelCode),
    reference: withCode(references, referenceCode),
  }
}
