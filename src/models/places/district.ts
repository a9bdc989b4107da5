import { valueClass } from '#/models/values/value-class'

export const DistrictType = valueClass([
  [1, '北方', 'north'],
  [0, '南方', 'south'],
])
export type DistrictType = (typeof DistrictType.values)[number]

/** A province, a city, a part of one, or a country. */
export interface District {
  readonly id?: number
  /** 0 for provinces, -2 for countries. */
  readonly parentId: number
  readonly name?: string
  readonly type?: DistrictType
}

export interface DistrictsPickerValue {
  readonly province?: District
  /** Has the id 0 when it was left open. */
  readonly city?: District
}

/** "广东省广州市"; names a place once whose province and city have the same name. */
export function formatDistricts({ province, city }: DistrictsPickerValue) {
  const names = [province, city].map(area => (area?.id ? area.name : undefined))
  return [...new Set(names)].join('')
}
