import type { RouteName } from '#/common/navigation/route-types'
import { rights } from './rights'

/** Who may open a screen and those behind it, whose names go on from its own. All others are for everybody. */
const rightOf: { [N in RouteName]?: () => boolean } = {
  '/certificates': rights.seeAllFeatures,
  '/debugger': rights.debug,
  '/health': rights.seeAllFeatures,
  '/insurances': rights.seeAllFeatures,
  '/microsite': rights.seeAllFeatures,
  // Its editors, which the company's settings open.
  '/microsite/about': rights.manageCompany,
  '/microsite/advertisements': rights.manageCompany,
  '/microsite/advertisements2': rights.manageCompany,
  '/settings/accounts': rights.manageCompany,
  '/settings/company': rights.manageCompany,
  '/settings/phonelogs': rights.manageCompany,
  '/settings/staff': rights.manageCompany,
  '/settings/store': rights.manageCompany,
  '/settings/wxshare': rights.manageCompany,
  '/sms': rights.seeAllFeatures,
  '/trains': rights.seeAllFeatures,
  '/wallet': rights.manageWallet,
}

/** Asked by whatever offers a screen, and again when it is opened. */
export function mayOpen(name: RouteName): boolean {
  const right = rightOf[name]
  if (right) return right()
  const parent = name.slice(0, name.lastIndexOf('/'))
  return !parent || mayOpen(parent as RouteName)
}
