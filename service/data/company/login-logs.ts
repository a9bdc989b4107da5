/*
 * Makes up sign-ins for the users of all agencies together: 45 rounds, 11 hours apart, with one
 * entry per user in each. Brand and city are empty in some entries, so readers must cope with
 * blanks.
 */
import { collection } from '../../base/memory'
import { hour, officeTimeAgo } from '../../base/time'
import { users } from './staff'

export type LoginLog = {
  unicode: string
  brand: string
  city: string
  ip: string
  createtime: number
}

/** Newest first. */
export const loginLogs = collection<LoginLog[]>(() =>
  Array.from({ length: 45 }, (_, index) =>
    users().map((user, nth) => ({
      unicode: user.unicode,
      brand:
        ['HUAWEI Mate 40', 'iPhone 12', 'Xiaomi 11', 'OPPO Reno5', ''][(index + nth) % 5] ?? '',
      city: index % 6 === 2 ? '' : user.companycode === 'C1001' ? '重庆市' : '杭州市',
      ip: `113.204.${10 + nth}.${20 + (index % 7)}`,
      createtime: officeTimeAgo((index + 1) * 11 * hour),
    })),
  ).flat(),
)
