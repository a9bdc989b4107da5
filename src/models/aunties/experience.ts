import { format } from '#/base/dates/dates'
import type { ExperienceItem } from '#/models/api/auntie/entries-content'
import type { Job } from '#/models/orders/job'
import { withCode } from '#/models/values/codes'

/** A job or a training that an auntie had. One that is not saved yet has no `id`. */
export interface BaseExperience {
  readonly id?: number
  readonly start?: Date
  /** None as long as it lasts. */
  readonly end?: Date
  readonly job?: Job
  readonly comment?: string
}

/** A job that is not among these has no name, but keeps its code: a save would else lose it. */
export function toExperience(
  { jobCode, ...item }: ExperienceItem,
  jobs: readonly Job[],
): BaseExperience {
  return { ...item, job: jobCode ? (withCode(jobs, jobCode) ?? { code: jobCode }) : undefined }
}

/** "从2019年03月至今" and, on the next line, "保洁, 家庭保洁". */
export function experienceText({ start, end, job, comment }: BaseExperience) {
  const month = (date: Date) => format(date, 'yyyy年MM月')
  const period = start && `从${month(start)}至${end ? month(end) : '今'}\n`
  return [period, job?.name && `${job.name}, `, comment].join('').trim()
}
