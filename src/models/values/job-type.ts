import { valueClass } from './value-class'

const types = valueClass([
  [0, '家政长单', 'period'],
  [1, '单次服务', 'times'],
  [2, '套餐服务', 'suite'],
])

/** Stands for every type in filters. */
const all = { code: undefined, name: '所有' } as const

/** How a job is sold. */
export const JobType = {
  ...types,
  values: [all, ...types.values],
  parse: (code: number | undefined) => (code === undefined ? all : types.parse(code)),
}
export type JobType = (typeof JobType.values)[number]
