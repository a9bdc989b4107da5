import { valueClass } from '#/models/values/value-class'

/** Which way money goes. */
export const PayType = valueClass([
  [1, '收款', 'receipt'],
  [2, '付款', 'payment'],
])
export type PayType = (typeof PayType.values)[number]

const targets = valueClass([
  [1, '阿姨', 'auntie'],
  [0, '客户', 'customer'],
  [9, '杂项', 'other'],
  [8, '禾米钱包', 'wallet'],
  [-1, '通用', 'general'],
])

/** Whom money comes from or goes to. The last two come from the service alone. */
export const TargetType = {
  ...targets,
  values: [targets.auntie, targets.customer, targets.other],
}
export type TargetType = (typeof targets.values)[number]

/** What a receipt or payment is for. One that was only typed in so far has no code. */
export interface Subject {
  readonly code?: string
  readonly name?: string
  readonly payType?: PayType
  readonly targetType?: TargetType
}

/** For money that concerns no customer and no auntie. */
export const otherSubject: Subject = { code: '1000', name: '杂项', targetType: TargetType.other }
