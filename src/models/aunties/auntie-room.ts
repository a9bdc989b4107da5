import { valueClass } from '#/models/values/value-class'

/** Whether the customer puts the auntie up. */
export const AuntieRoom = valueClass([
  [1, '提供住宿', 'afford'],
  [2, '不提供住宿', 'unafford'],
  [0, '均可', 'both'],
])
export type AuntieRoom = (typeof AuntieRoom.values)[number]
