import type { Kind } from '#/base/records/record'
import {
  GetOrderIdRequestContent,
  GetOrderIdResponseContent,
} from '#/models/api/order/order-id-content'
import {
  DeleteSaleOrderPeriodRequestContent,
  SaleOrderPeriodDetailsResponseContent,
  SetSaleOrderPeriodRequestContent,
} from '#/models/api/order/period-content'
import {
  QuerySaleOrderRequestContent,
  QuerySaleOrderResponseContent,
  SaleOrderDetailsResponseContent,
  SaleOrderRequestContent,
} from '#/models/api/order/sale-order-content'
import {
  CreateSaleOrderRequestContent,
  SaleOrderChargeRequestContent,
  UpdateSaleOrderRequestContent,
} from '#/models/api/order/save-sale-order-content'
import {
  AssignWorkOrderRequestContent,
  CreateEvaluateUrlResponseContent,
  CreateWorkOrderRequestContent,
  UpdateWorkOrderRequestContent,
  type WorkerStep,
  WorkOrderActionsRequestContent,
} from '#/models/api/order/save-work-order-content'
import {
  WorkSchedulesRequestContent,
  WorkSchedulesResponseContent,
} from '#/models/api/order/schedule-content'
import {
  QueryWorkOrderRequestContent,
  QueryWorkOrderResponseContent,
  WorkOrderDetailsResponseContent,
  WorkOrderRequestContent,
} from '#/models/api/order/work-order-content'
import type { Topic } from './client/changes'
import { endpoint, NoContent } from './client/endpoint'

/** Nothing reads what a save answers: the screens load anew what it has changed. */
const save = <Request>(path: string, request: Kind<Request>, ...others: Topic[]) =>
  endpoint(path, request, NoContent, { changes: ['orders', ...others] })

const workOrderActions = save('serviceworker/workeraction', WorkOrderActionsRequestContent)

/** What customers buy, and the appointments for it. */
export const orderApi = {
  getOrderId: endpoint(
    'serviceorder/getOrderId',
    GetOrderIdRequestContent,
    GetOrderIdResponseContent,
  ),
  querySaleOrders: endpoint(
    'serviceorder/orderlist',
    QuerySaleOrderRequestContent,
    QuerySaleOrderResponseContent,
  ),
  saleOrderDetails: endpoint(
    'serviceorder/detail',
    SaleOrderRequestContent,
    SaleOrderDetailsResponseContent,
  ),
  /** Also enters a customer who is not known yet. */
  createSaleOrder: save(
    'serviceorder/ordersave',
    CreateSaleOrderRequestContent,
    'addresses',
    'customers',
    'finances',
  ),
  updateSaleOrder: save('serviceorder/orderupdate', UpdateSaleOrderRequestContent),
  closeSaleOrder: save('serviceorder/orderclose', SaleOrderRequestContent),
  saleOrderCharge: save('serviceorder/orderpay', SaleOrderChargeRequestContent, 'finances'),

  saleOrderPeriodDetails: endpoint(
    'serviceorder/ordercycledetail',
    SaleOrderRequestContent,
    SaleOrderPeriodDetailsResponseContent,
  ),
  setSaleOrderPeriod: save('serviceorder/ordercyclesave', SetSaleOrderPeriodRequestContent),
  deleteSaleOrderPeriod: save('serviceorder/ordercycledel', DeleteSaleOrderPeriodRequestContent),

  queryWorkOrders: endpoint(
    'serviceorder/servicelist',
    QueryWorkOrderRequestContent,
    QueryWorkOrderResponseContent,
  ),
  workOrderDetails: endpoint(
    'serviceorder/serviceorderdetail',
    WorkOrderRequestContent,
    WorkOrderDetailsResponseContent,
  ),
  workSchedules: endpoint(
    'serviceorder/schedule',
    WorkSchedulesRequestContent,
    WorkSchedulesResponseContent,
  ),
  createWorkOrder: save('serviceorder/serviceordersave', CreateWorkOrderRequestContent),
  updateWorkOrder: save('serviceorder/orderserviceupdate', UpdateWorkOrderRequestContent),
  closeWorkOrder: save('serviceorder/serviceordercancel', WorkOrderRequestContent),
  assignWorkOrder: save('serviceorder/serviceorderworker', AssignWorkOrderRequestContent),
  confirmWorkOrder: (step: WorkerStep) => workOrderActions({ ...step, actionstatus: 0 }),
  beginWorkOrder: (step: WorkerStep) => workOrderActions({ ...step, actionstatus: 1 }),
  doneWorkOrder: (step: WorkerStep) => workOrderActions({ ...step, actionstatus: 2 }),
  createEvaluateUrl: endpoint(
    'serviceorder/servicecommenturl',
    WorkOrderRequestContent,
    CreateEvaluateUrlResponseContent,
  ),
}
