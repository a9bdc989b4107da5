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
const isInOffice = ({ role }: Staff) => StaffRole.generals.some(general => general === role)

/** The narrowest type that shows all of these people. Who has been deleted has no role any more. */
export function typeOfAll(staffs: readonly Staff[]) {
  if (!staffs.some(isInOffice)) return StaffType.worker
  return staffs.every(isInOffice) ? StaffType.staff : StaffType.staffAndWorker
}

export interface StaffFilter {
  type: StaffType
  /** None for all stores. */
  storeId?: number
  keyword: string
}

export function passes(staff: Staff, { type, storeId, keyword }: StaffFilter) {
  const isOfType = { 0: isWorker(staff), 1: isInOffice(staff), 2: true }[type.code]
  const isFound = [staff.name, staff.mobile].some((text = '') =>
    text.toLowerCase().includes(keyword.toLowerCase()),
  )
  return isOfType && isFound && (storeId === undefined || storeId === staff.storeId)
}
