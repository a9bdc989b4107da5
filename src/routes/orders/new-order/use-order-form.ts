import { useState } from 'react'
import { nextTask } from '#/base/tasks/next-task'
import { useOnOpen } from '#/base/use-on-open'
import { showToast } from '#/common/navigation/toast'
import type { OrderCustomer } from '#/models/api/customer/for-order-content'
import { showAddressPicker } from '#/routes/orders/addresses/address-picker'
import { hidesAnother } from '#/routes/orders/customers/contact'
import type { NewOrderArguments } from '#/routes/orders/routes'
import { useExtraData } from '#/widgets/form/extra-data'
import { useForm } from '#/widgets/form/use-form'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showJobPicker } from './job-picker'
import {
  addressValues,
  loadCustomerValues,
  loadLastOrderValues,
  loadPackageValues,
} from './order-fills'
import { isPackage, jobValues, type OrderValues, type Values } from './order-values'
import { showCustomerSearch } from './search-customer'

const extraRows = [
  ['支付备注', 'paymentRemark'],
  ['销售归属', 'saleStaff'],
  ['销售提成', 'saleStaffFee'],
  ['渠道编号', 'channelCode'],
  ['订单来源', 'reference'],
] as const

export type ExtraLabel = (typeof extraRows)[number][0]

/** The values of a new order, and all that fills several of its rows at once. */
export function useOrderForm({ customer, address }: Partial<NewOrderArguments> = {}) {
  const form = useForm<OrderValues>({ customer, ...(address && addressValues(address)) })
  const extras = useExtraData(extraRows.map(([label]) => label))
  const [isEdited, setEdited] = useState(false)
  if (!isEdited && (form.isChanged || extras.shown.length > 0)) setEdited(true)

  /** What the form fills in by itself does not count as the user's change. */
  function fill(values: Values) {
    form.set(values)
    form.settle()
  }

  async function fillContact(customer: OrderCustomer) {
    const values = await loadCustomerValues(customer)
    // Another customer or address may have been chosen meanwhile, and what was typed stays.
    const { customer: present, address } = form.read()
    if (present === customer && !address) fill({ ...values, ...form.readChanges() })
  }

  useOnOpen(() => {
    // The page starts to slide in with the tap; it takes time to write a request.
    if (customer && !address) void nextTask().then(() => fillContact(customer))
  })

  async function chooseCustomer() {
    const customer = await showCustomerSearch()
    if (!customer) return
    fill({ customer, address: undefined })
    await runWithOverlay('加载默认地址', fillContact(customer))
  }

  async function chooseAddress({ unicode }: OrderCustomer) {
    const address = await showAddressPicker(unicode)
    if (address) fill(addressValues(address))
  }

  async function chooseJob() {
    const job = await showJobPicker()
    if (!job) return
    const values = isPackage(job)
      ? await runWithOverlay('正在加载套餐子产品', loadPackageValues(job))
      : jobValues(job)
    if (values) form.set(values)
  }

  async function fillLastOrder({ unicode, name = '' }: OrderCustomer) {
    const values = await loadLastOrderValues(unicode)
    if (!values) return showToast(`${name}还没有下过订单`)
    const { address } = form.read()
    const isAnother = hidesAnother(values.contactMobile, address)
    fill({ ...values, address: isAnother ? undefined : address })
    for (const [label, row] of extraRows) {
      if (values[row] === undefined) extras.hide(label)
      else extras.show(label)
    }
  }

  const repeatLastOrder = (customer: OrderCustomer) =>
    runWithOverlay('正在查询最近订单', fillLastOrder(customer))

  return { form, extras, isEdited, chooseCustomer, chooseAddress, chooseJob, repeatLastOrder }
}
