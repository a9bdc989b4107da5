/*
 * Lists the roles of staff by code; `generals` drops the worker and keeps the order of the others.
 */
import { valueClass } from '#/models/values/value-class'

const roles = valueClass([
  [1, '店长', 'manager'],
  [0, '员工', 'normal'],
  [9, '管理员', 'adminer'],
  [20, '服务人员', 'worker'],
])

export const StaffRole = {
  ...roles,
  /** Who works in the office. */
  generals: roles.values.filter(role => role !== roles.worker),
}
export type StaffRole = (typeof StaffRole.values)[number]
