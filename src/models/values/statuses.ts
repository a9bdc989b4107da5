/*
 * Lists the states of workers, customers, interviews, contracts, complaints, orders and staff as
 * codes with their texts. Each list is its own kind, and a code means something only within it: 99
 * is a pause for a customer, a failure for an interview and a cancellation for an order. An entry
 * with a third part can be asked for by that name; the others are reached through `values` or
 * `parse`. The order of the entries is that of `values`.
 */
import { valueClass } from './value-class'

export const AuntieStatus = valueClass([
  [0, '待岗', 'awaiting'],
  [1, '上户中'],
  [2, '培训中'],
  [3, '休假中'],
  [4, '转行'],
  [-1, '黑名单', 'banned'],
  [5, '待完善', 'incomplete'],
])
export type AuntieStatus = (typeof AuntieStatus.values)[number]

/**
 * All four are built together, so `parse` finds 999 as well; `UrgentStatus` then replaces only
 * `values`.
 */
const urgencies = valueClass([
  [0, '普通', 'normal'],
  [5, '紧急', 'urgent'],
  [10, '置顶', 'topmost'],
  [999, '投诉', 'complaint'],
])

/** The service marks a complaint; nobody chooses it. */
export const UrgentStatus = {
  ...urgencies,
  values: urgencies.values.filter(status => status !== urgencies.complaint),
}
/**
 * Filtering does not narrow the type of the elements, so a parsed complaint still fits this type.
 */
export type UrgentStatus = (typeof UrgentStatus.values)[number]

export const CustomerStatus = valueClass([
  [0, '待跟进', 'awaiting'],
  [3, '跟进中'],
  [6, '已面试'],
  [9, '已签约'],
  [99, '暂停中'],
])
export type CustomerStatus = (typeof CustomerStatus.values)[number]

export const InterviewStatus = valueClass([
  [0, '等待面试', 'awaiting'],
  [3, '暂停', 'paused'],
  [6, '结果待定', 'pedding'],
  [9, '取消', 'cancelled'],
  [99, '面试失败', 'failed'],
  [100, '面试成功', 'success'],
])
export type InterviewStatus = (typeof InterviewStatus.values)[number]

/**
 * Here 0 is the cancelled state, while both `SaleOrderStatus` and `WorkOrderStatus` use 99 for it.
 */
export const ContractStatus = valueClass([
  [0, '已取消', 'cancelled'],
  [1, '服务中', 'normal'],
  [2, '已暂停', 'suspend'],
  [3, '已完成'],
])
export type ContractStatus = (typeof ContractStatus.values)[number]

export const ComplaintStatus = valueClass([
  [0, '未处理', 'awaiting'],
  [1, '正在处理', 'processing'],
  [2, '处理完毕', 'processed'],
])
export type ComplaintStatus = (typeof ComplaintStatus.values)[number]

/**
 * The member is spelled `canceled` here and for work orders, but `cancelled` for interviews and
 * contracts.
 */
export const SaleOrderStatus = valueClass([
  [0, '待支付', 'unpaid'],
  [5, '服务中'],
  [10, '已完成', 'done'],
  [99, '已取消', 'canceled'],
])
export type SaleOrderStatus = (typeof SaleOrderStatus.values)[number]

export const SaleOrderPeriodStatus = valueClass([
  [0, '禁用'],
  [1, '正常'],
  [2, '暂停'],
  [10, '完成'],
])
export type SaleOrderPeriodStatus = (typeof SaleOrderPeriodStatus.values)[number]

export const WorkOrderStatus = valueClass([
  [0, '待派单', 'unassigned'],
  [5, '未完成', 'undone'],
  [10, '已完成', 'done'],
  [99, '已取消', 'canceled'],
])
export type WorkOrderStatus = (typeof WorkOrderStatus.values)[number]

/**
 * 0 is a real state, so a check for a missing code has to compare with undefined.
 */
export const StaffStatus = valueClass([
  [1, '正常', 'enabled'],
  [0, '禁用'],
  [2, '离职'],
])
export type StaffStatus = (typeof StaffStatus.values)[number]
