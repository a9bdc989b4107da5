/*
 * Defines the search for work orders, which are the single visits of a sale order, and the full
 * details of one. The list and the details share the members of the visit and of its workers. The
 * details add the course of each worker's visit, the photos and a short extract of the sale order.
 * Some keys mean different things at different depths, so check where a key sits before moving a
 * member.
 */
import { chinaTime } from '#/base/records/china-time'
import {
  flag,
  integer,
  type Kind,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { coded, day, looseReal, seconds } from '#/base/records/record-kinds'
import { PhotoContent } from '#/models/api/photo-content'
import { type LatLng, latLngOf } from '#/models/places/location-info'
import { JobType } from '#/models/values/job-type'
import { WorkOrderStatus } from '#/models/values/statuses'
import { contactMembers, statusTotal, visitHours, workerMembers } from './order-members'

/** Whatever is left out filters nothing. */
export const QueryWorkOrderRequestContent = record({
  keyword: text,
  customerUnicode: named('customerid', text),
  saleOrderId: named('orderid', text),
  status: named('serviceorderstatus', coded(WorkOrderStatus)),
  /** Whether the workers' commissions are set. */
  hasWorkFee: named('setcommission', flag),
  /** The first and the last day of the visits. */
  startTime: named('starttime', day),
  endTime: named('endtime', day),
  page: required(integer),
  limit: required(integer),
})
export type QueryWorkOrderRequestContent = ValueOf<typeof QueryWorkOrderRequestContent>

/**
 * Names the work order in every request that acts on one, here and in the requests that save it.
 * List items require it too, while the details read the same key as plain text that may be
 * missing.
 */
export const serviceNo = named('serviceno', required(text))

/**
 * `hours` is undefined, not 0, when the service sends 0 for an unknown length, so handle that case
 * before calculating with it.
 */
const workOrderMembers = {
  ...contactMembers,
  saleOrderId: named('orderid', text),
  status: named('serviceorderstatus', coded(WorkOrderStatus)),
  serviceTime: named('servicetime', chinaTime),
  hours: visitHours,
  jobName: named('employname', text),
  quantity: named('worktimes', looseReal),
  unitId: named('unit', integer),
  serviceRemind: named('commentservice', text),
}

/**
 * Adds to the common worker members what is needed to show and call somebody. Requests name a
 * worker without these two.
 */
const namedWorkerMembers = { ...workerMembers, name: named('truename', text), mobile: text }

const WorkOrderWorker = record(namedWorkerMembers)
export type WorkOrderWorker = ValueOf<typeof WorkOrderWorker>

/**
 * `ordertype` sits on the item itself here, but in the details it is found inside `orderinfo`.
 */
const QueryWorkOrderItem = record({
  ...workOrderMembers,
  serviceNo,
  /** That of the sale order. */
  jobType: named('ordertype', coded(JobType)),
  storeId: named('companystoreid', integer),
  customerUnicode: named('customerid', text),
  workers: named('workerlist', withDefault(list(WorkOrderWorker), [])),
})
export type QueryWorkOrderItem = ValueOf<typeof QueryWorkOrderItem>

/**
 * An unknown status code counts as unassigned. It stays an entry of its own, so unassigned can
 * occur more than once.
 */
export const QueryWorkOrderResponseContent = record({
  total: integer,
  list: list(QueryWorkOrderItem),
  statusCounts: named('statustotal', statusTotal(WorkOrderStatus, WorkOrderStatus.unassigned)),
})

/** Of every operation that needs to know no more than the work order. */
export const WorkOrderRequestContent = record({ serviceNo })

/** "longitude,latitude"; whatever is not that reads as none. */
const point: Kind<LatLng> = {
  // Anything but a string gives an empty array, which leaves both parts undefined instead of
  // failing on `split`.
  read(json) {
    const [longitude, latitude] = typeof json === 'string' ? json.split(',') : []
    // The text has the longitude first, but `latLngOf` takes the latitude first. "120.1,30.2" thus
    // becomes latitude 30.2 and longitude 120.1; passing the parts in the order of the text would
    // swap them.
    return latLngOf(looseReal.read(latitude), looseReal.read(longitude))
  },
  // Keeps the order that `read` expects, so latitude 30.2 and longitude 120.1 go out as
  // "120.1,30.2".
  write: ({ longitude, latitude }) => `${longitude},${latitude}`,
}

/** With when and where the worker confirmed the order, began and ended. */
const WorkOrderDetailsWorker = record({
  ...namedWorkerMembers,
  receivedTime: named('receivedtime', seconds),
  receivedPoint: named('geopointreceived', point),
  startTime: named('starttime', seconds),
  startPoint: named('geopointstart', point),
  endTime: named('endtime', seconds),
  endPoint: named('geopointend', point),
})
export type WorkOrderDetailsWorker = ValueOf<typeof WorkOrderDetailsWorker>

/**
 * `worktimes` is the total of the whole order here, while on the work order itself the same key is
 * the quantity of that one visit.
 */
const WorkOrderDetailsSaleOrder = record({
  jobType: named('ordertype', coded(JobType)),
  jobName: named('employname', text),
  totalTimes: named('worktimes', looseReal),
  usedTimes: named('worktimesuse', looseReal),
})

/**
 * The empty default for `saleOrder` lets callers read `saleOrder.jobType` without a check; it is
 * then simply undefined. That type may differ from the `jobType` beside it, which comes from
 * `employtype`.
 */
export const WorkOrderDetailsResponseContent = record({
  ...workOrderMembers,
  serviceNo: named('serviceno', text),
  /** That of the visit's own job. */
  jobType: named('employtype', coded(JobType)),
  /** When the customer rated the visit. */
  evaluateTime: named('commenttime', seconds),
  workers: named('workerlist', withDefault(list(WorkOrderDetailsWorker), [])),
  saleOrder: named('orderinfo', withDefault(WorkOrderDetailsSaleOrder, {})),
  images: named('imgs', withDefault(list(PhotoContent), [])),
})
export type WorkOrderDetailsResponseContent = ValueOf<typeof WorkOrderDetailsResponseContent>
