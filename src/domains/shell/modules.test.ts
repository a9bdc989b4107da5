import { afterEach, expect, test, vi } from 'vitest'
import { profileUtils } from '#/common/session/profile-utils'
import { StaffRole } from '#/models/company/staff-role'

const phone = vi.hoisted(() => ({ isIos: false }))
vi.mock('#/platform/platform', async load => ({
  ...(await load<object>()),
  get isIos() {
    return phone.isIos
  },
}))

const { modules } = await import('./modules')

afterEach(() => {
  phone.isIos = false
  profileUtils.profile.user = undefined
  profileUtils.profile.company = undefined
})

const notYetOnIos = '保险管理 短信营销 微网站 在线培训 雇主保险 阿姨体检 技能证书 禾米帐户'
const forAdministrators = '公司设置 门店设置 员工设置 禾米帐户'

test.each([
  { role: StaffRole.adminer, isIos: false, perfectIOS: undefined, hidden: '' },
  { role: StaffRole.adminer, isIos: true, perfectIOS: true, hidden: '' },
  { role: StaffRole.adminer, isIos: true, perfectIOS: undefined, hidden: notYetOnIos },
  { role: StaffRole.manager, isIos: false, perfectIOS: undefined, hidden: forAdministrators },
])('$role.name, iOS $isIos, everything allowed there $perfectIOS: hides $hidden', expected => {
  phone.isIos = expected.isIos
  profileUtils.profile.user = { role: expected.role }
  profileUtils.profile.company = { perfectIOS: expected.perfectIOS }
  const hidden = Object.values(modules).filter(module => !module.hasRight())
  expect(hidden.map(({ title }) => title).join(' ')).toBe(expected.hidden)
})
