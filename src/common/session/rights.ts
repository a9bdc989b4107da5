import { StaffRole } from '#/models/company/staff-role'
import { isIos } from '#/platform/platform'
import { profileNotifier } from './profile-change-notifier'

const hasRole = (...roles: StaffRole[]) => roles.some(role => role === profileNotifier.user?.role)

const isAdminer = () => hasRole(StaffRole.adminer)

/** Whether every feature is offered: the service decides it for iPhones alone. */
const perfectSys = () => !isIos || (profileNotifier.company?.perfectIOS ?? false)

/** What the signed-in user may do. Screens, tiles and routes ask here, and never for a role. */
export const rights = {
  /** What is paid for or leads out of the app: insurance, text messages, courses and the like. */
  seeAllFeatures: perfectSys,
  /** The company's settings, its stores and its staff. */
  manageCompany: isAdminer,
  /** To publish them, and to see those that are no longer in force. */
  manageMessages: isAdminer,
  /** To found, join, run and leave alliances. */
  manageUnions: isAdminer,
  debug: () => profileNotifier.debugMode,
  deleteAunties: isAdminer,
  deleteCustomers: isAdminer,
  manageWallet: () => perfectSys() && isAdminer(),
  /** Only cleaning companies have them. */
  seeSaleStatistics: () =>
    profileNotifier.company?.homeTemplate === 1 && hasRole(StaffRole.adminer, StaffRole.manager),
}
