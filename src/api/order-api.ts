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
import { NoContent, question, save, slowQuestion } from './client/endpoint'

/** Nothing reads what a save answers: the screens load anew what it has changed. */
const saveOrder = <Request>(path: string, request: Kind<Request>, ...others: Topic[]) =>
  save(path, request, NoContent, ['orders', ...others])

const workOrderActions = saveOrder('serviceworker/workeraction', WorkOrderActionsRequestContent)

/** What customers buy, and the appointments for it. */
export const orderApi = {
  getOrderId: question(
    'serviceorder/getOrderId',
    GetOrderIdRequestContent,
    GetOrderIdResponseContent,
  ),
  querySaleOrders: question(
    'serviceorder/orderlist',
    QuerySaleOrderRequestContent,
    QuerySaleOrderResponseContent,
  ),
  saleOrderDetails: question(
    'serviceorder/detail',
    SaleOrderRequestContent,
    SaleOrderDetailsResponseContent,
  ),
  /** Also enters a customer who is not known yet. */
  createSaleOrder: save(
    'serviceorder/ordersave',
    CreateSaleOrderRequestContent,
    NoContent,
    ['orders', 'addresses', 'customers', 'finances'],
    // A first order makes its customer and their address known, and the money may come meanwhile.
    { varying: ['customerUnicode', 'addressId', 'contactMobile', 'paid'] },
  ),
  updateSaleOrder: saveOrder('serviceorder/orderupdate', UpdateSaleOrderRequestContent),
  closeSaleOrder: saveOrder('serviceorder/orderclose', SaleOrderRequestContent),
  saleOrderCharge: saveOrder('serviceorder/orderpay', SaleOrderChargeRequestContent, 'finances'),

  saleOrderPeriodDetails: question(
    'serviceorder/ordercycledetail',
    SaleOrderRequestContent,
    SaleOrderPeriodDetailsResponseContent,
  ),
  setSaleOrderPeriod: saveOrder('serviceorder/ordercyclesave', SetSaleOrderPeriodRequestContent),
  deleteSaleOrderPeriod: saveOrder(
    'serviceorder/ordercycledel',
    DeleteSaleOrderPeriodRequestContent,
  ),

  queryWorkOrders: question(
    'serviceorder/servicelist',
    QueryWorkOrderRequestContent,
    QueryWorkOrderResponseContent,
  ),
  workOrderDetails: question(
    'serviceorder/serviceorderdetail',
    WorkOrderRequestContent,
    WorkOrderDetailsResponseContent,
  ),
  workSchedules: question(
    'serviceorder/schedule',
    WorkSchedulesRequestContent,
    WorkSchedulesResponseContent,
  ),
  createWorkOrder: saveOrder('serviceorder/serviceordersave', CreateWorkOrderRequestContent),
  updateWorkOrder: saveOrder('serviceorder/orderserviceupdate', UpdateWorkOrderRequestContent),
  closeWorkOrder: saveOrder('serviceorder/serviceordercancel', WorkOrderRequestContent),
  assignWorkOrder: saveOrder('serviceorder/serviceorderworker', AssignWorkOrderRequestContent),
  confirmWorkOrder: (step: WorkerStep) => workOrderActions({ ...step, action: 0 }),
  beginWorkOrder: (step: WorkerStep) => workOrderActions({ ...step, action: 1 }),
  doneWorkOrder: (step: WorkerStep) => workOrderActions({ ...step, action: 2 }),
  createEvaluateUrl: slowQuestion(
    'serviceorder/servicecommenturl',
    WorkOrderRequestContent,
    CreateEvaluateUrlResponseContent,
  ),
}
