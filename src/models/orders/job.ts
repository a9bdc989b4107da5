import type { JobType } from '#/models/values/job-type'
import type { JobUnit } from '#/models/values/reference-values'

/** A service that the company sells. One that was only typed in so far has no code. */
export interface Job {
  readonly code?: string
  readonly name?: string
  readonly pinyin?: string
  readonly sortId?: number
  /** Whether it is on sale. */
  readonly status?: boolean
  readonly type?: JobType
  /** Where the icon is stored, and the address that shows it. */
  readonly iconUrl?: string
  readonly iconThumbUrl?: string
  readonly remark?: string
  readonly unit?: JobUnit
  /** Hours for one unit. */
  readonly duration?: number
  /** The fewest units of an order. */
  readonly minimum?: number
  /** Yuan for one unit. */
  readonly price?: number
}
