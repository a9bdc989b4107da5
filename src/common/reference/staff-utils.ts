import { companyApi } from '#/api/company-api'
import type { Staff } from '#/models/company/staff'
import { StaffRole } from '#/models/company/staff-role'
import { pinyinStringComparator } from '#/models/values/sortable'
import { CachedList } from './cached-list'
import { loadPinyin } from './pinyin'

/** Sorted once: nearly every screen asks for them, and a company may have hundreds. */
async function loadStaffs() {
  const { list = [] } = await companyApi.queryStaff()
  const pinyin = await loadPinyin('people')
  const staffs = list
    .filter(({ unicode }) => unicode)
    .map((row): Staff => ({ ...row, pinyin: pinyin(row.name) }))
    .sort(pinyinStringComparator)
  return { list: staffs }
}

const staffs = new CachedList(loadStaffs, { on: ['staff', 'stores'], group: 'organisation' })

/** Who works for the company, in all its stores. Each call gives a list of the caller's own. */
export const staffUtils = {
  /** Also who has left. */
  all: () => staffs.get(),
  /** Who works or has worked in the office. */
  async allStaffs() {
    const all = await staffs.get()
    return all.filter(({ role }) => StaffRole.generals.some(general => general === role))
  },
}
