import type { Staff } from '#/models/company/staff'
import { StaffRole } from '#/models/company/staff-role'
import { valueClass } from '#/models/values/value-class'

export const StaffType = valueClass([
  [0, '服务人员', 'worker'],
  [1, '公司职员', 'staff'],
  [2, '服务人员和公司职员', 'staffAndWorker'],
])
export type StaffType = (typeof StaffType.values)[number]

const isWorker = ({ role }: Staff) => role === StaffRole.worker

/** The narrowest type that shows all of these people. */
export function typeOfAll(staffs: readonly Staff[]) {
  if (staffs.every(isWorker)) return StaffType.worker
  return staffs.some(isWorker) ? StaffType.staffAndWorker : StaffType.staff
}

export interface StaffFilter {
  type: StaffType
  /** None for all stores. */
  storeId?: number
  keyword: string
}

export function passes(staff: Staff, { type, storeId, keyword }: StaffFilter) {
  const isInOffice = StaffRole.generals.some(role => role === staff.role)
  const isOfType = { 0: isWorker(staff), 1: isInOffice, 2: true }[type.code]
  const isFound = [staff.name, staff.mobile].some((text = '') =>
    text.toLowerCase().includes(keyword.toLowerCase()),
  )
  return isOfType && isFound && (storeId === undefined || storeId === staff.storeId)
}
