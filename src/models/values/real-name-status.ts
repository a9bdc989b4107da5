/*
 * Lists the states of a real-name check, each to be reached by member name or, through `parse`, by
 * code.
 */
import { valueClass } from './value-class'

export const RealNameStatus = valueClass([
  [0, '未认证', 'unreal'],
  [1, '已认证', 'real'],
  [2, '待认证', 'waiting'],
  [3, '认证失败', 'failed'],
])
export type RealNameStatus = (typeof RealNameStatus.values)[number]
