import { integer, named, real, record, required, text, type ValueOf } from '#/base/records/record'
import { dateTime, numericText } from '#/base/records/record-kinds'
import { contactPlaceMembers, workerEntries } from './order-members'
import { serviceNo } from './work-order-content'

const visitMembers = {
  serviceTime: named('servicetime', dateTime),
  serviceRemind: named('commentservice', text),
  workers: workerEntries,
}

export const CreateWorkOrderRequestContent = record({
  saleOrderId: named('orderid', required(text)),
  /** An entry of the customer's address book; 0 is the sale order's own address. */
  addressId: named('addressid', integer),
  ...contactPlaceMembers,
  jobCode: named('employcode', text),
  quantity: named('worktimes', real),
  ...visitMembers,
})

/** What is left out stays as it is. */
export const UpdateWorkOrderRequestContent = record({ serviceNo, ...visitMembers })

export const AssignWorkOrderRequestContent = record({ serviceNo, workers: workerEntries })

export const WorkOrderActionsRequestContent = record({
  serviceNo,
  workerUnicode: named('workerunicode', text),
  action: named('actionstatus', integer),
  /** Where the worker is, if that is known. */
  latitude: named('geolat', numericText),
  longitude: named('geolng', numericText),
})
export type WorkerStep = Omit<ValueOf<typeof WorkOrderActionsRequestContent>, 'action'>

export const CreateEvaluateUrlResponseContent = record({ url: text })
