import { roundHalfAway } from '#/base/numbers'
import { parseTyped } from '#/base/parse-number'
import type { OrderCustomer } from '#/models/api/customer/for-order-content'
import type { Address } from '#/models/customers/customer-address'
import { type Crew, workerEntriesOf } from '#/models/orders/crew'
import type { Job } from '#/models/orders/job'
import type { LocationInfo } from '#/models/places/location-info'
import { placeOf } from '#/models/places/location-info'
import { JobType } from '#/models/values/job-type'
import { checkLocation } from '#/routes/orders/addresses/address-editor'
import { hidesAnother, mobileToSend } from '#/routes/orders/customers/contact'
import { accountCodeOf, type Payment, paymentChecks } from '#/routes/orders/payments/settle-payment'
import type { SaleExtraData } from '#/routes/orders/sale-orders/sale-extra-data'
import {
  saleExtraDataChecks,
  saleExtraDataRequest,
} from '#/routes/orders/sale-orders/sale-extra-data'
import type { Checks } from '#/widgets/form/save-form'

/** A part of a package, with its count and its price in yuan as they are typed. */
export interface SubJobItem {
  readonly code?: string
  readonly name?: string
  readonly unit?: string
  readonly count: string
  readonly price: string
}

export interface OrderValues extends Payment, SaleExtraData {
  /** None for a caller whom the user has not looked up: the service then goes by the number. */
  customer: OrderCustomer
  /** The entry of the address book that the contact came from. */
  address: Address
  contactMobile: string
  contactName: string
  location: LocationInfo
  job: Job
  subJobs: readonly SubJobItem[]
  quantity: number
  serviceTime: Date
  crew: Crew
  /** Whether the money has come in, as far as that has been asked. */
  paid: boolean
  paymentRemark: string
  serviceRemind: string
}

export type Values = Partial<OrderValues>

export const isSingle = (job?: Job) => job?.type === JobType.times
export const isPackage = (job?: Job) => job?.type === JobType.suite

/** What the rows start from once a job is chosen. */
export function jobValues(job: Job | undefined, subJobs: readonly SubJobItem[] = []): Values {
  const { minimum, price } = job ?? {}
  const units = isPackage(job) ? 1 : minimum
  const orderAmount =
    units === undefined || price === undefined
      ? undefined
      : roundHalfAway(units * price * 100) / 100
  return { job, subJobs, quantity: minimum, orderAmount }
}

function checkSubJobs(subJobs: readonly SubJobItem[] = []) {
  if (!subJobs.length) return '套餐没有子产品'
  for (const { name = '', count, price } of subJobs) {
    if ((parseTyped(count) ?? 0) <= 0) return `${name}数量不正确`
    if ((parseTyped(price) ?? 0) <= 0) return `${name}单价不正确`
  }
  return undefined
}

export const orderChecks = {
  contactName: '请输入联系人姓名',
  contactMobile: (mobile, { address }) =>
    !mobileToSend(mobile) &&
    (address?.addressId === undefined || hidesAnother(mobile, address)) &&
    '请输入手机号',
  location: checkLocation,
  job: '请选择服务项目',
  subJobs: (subJobs, { job }) => isPackage(job) && checkSubJobs(subJobs),
  quantity: (quantity = 0, { job }) => isSingle(job) && quantity <= 0 && '请输入正确的购买数量',
  serviceTime: (time, { job, crew }) =>
    isSingle(job) && !time && !!crew?.workers.length && '请选择服务时间',
  ...paymentChecks,
  ...saleExtraDataChecks,
} satisfies Checks<OrderValues>

/** Rows that the kind of job hides keep their values, and are not sent. */
export function orderRequest(values: Values) {
  const { job, quantity, serviceTime, crew, subJobs = [] } = values
  const parts = subJobs.map(({ code, count, price }) => ({
    code,
    count: parseTyped(count),
    price: parseTyped(price),
  }))
  return {
    customerUnicode: values.customer?.unicode,
    addressId: values.address?.addressId,
    ...placeOf(values.location),
    contactName: values.contactName,
    contactMobile: mobileToSend(values.contactMobile),
    jobCode: job?.code,
    ...(isSingle(job) && { quantity, serviceTime, workers: workerEntriesOf(crew) }),
    ...(isPackage(job) && { subJobs: parts }),
    orderAmount: values.orderAmount,
    accountCode: accountCodeOf(values),
    paid: values.paid,
    paymentRemark: values.paymentRemark,
    serviceRemind: values.serviceRemind,
    ...saleExtraDataRequest(values),
  }
}
