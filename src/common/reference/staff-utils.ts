import { companyApi } from '#/api/company-api'
import type { Staff } from '#/models/company/staff'
import { StaffRole } from '#/models/company/staff-role'
import { pinyinStringComparator } from '#/models/values/sortable'
import { CachedList } from './cached-list'
import { loadPinyin } from './pinyin'

const staffs = new CachedList(companyApi.queryStaff, {
  on: ['staff', 'stores'],
  group: 'organisation',
})

async function getStaffs(isWanted: (staff: Staff) => boolean = () => true) {
  const rows = await staffs.get()
  const pinyin = await loadPinyin('people')
  return rows
    .filter(({ unicode }) => unicode)
    .map((row): Staff => ({ ...row, pinyin: pinyin(row.name) }))
    .filter(isWanted)
    .sort(pinyinStringComparator)
}

/** Who works for the company, in all its stores. Each call gives a list of the caller's own. */
export const staffUtils = {
  /** Also who has left. */
  all: () => getStaffs(),
  /** Who works or has worked in the office. */
  allStaffs: () => getStaffs(({ role }) => StaffRole.generals.some(general => general === role)),
}
