import type { Media } from '#/common/uploads/media'
import { uploaded } from '#/common/uploads/upload-checks'
import type { DetailsResponseContent } from '#/models/api/job/details-content'
import type { SaveRequestContent } from '#/models/api/job/save-content'
import type { Job } from '#/models/orders/job'
import { same, withCode } from '#/models/values/codes'
import { JobType } from '#/models/values/job-type'
import { JobUnit } from '#/models/values/reference-values'
import type { Checks } from '#/widgets/form/save-form'
import { jobIcon } from './job-icon'

/** The rows of the editor. Those of another type than the chosen one keep their values. */
export interface JobValues {
  type: JobType
  name: string
  icon: Media
  remark: string
  doorPrice: number
  unit: JobUnit
  /** Hours. */
  duration: number
  minimum: number
  suitePrice: number
  subJobs: Job[]
  /** How many of each of them: a row for each, so that a colleague's counts stay beside the user's. */
  [count: CountKey]: number
  /** Whether it is on sale, which has no row: it is switched in the catalogue. */
  status: boolean
}

type CountKey = `count of ${string}`

export const countKey = ({ code }: Pick<Job, 'code'>): CountKey => `count of ${code}`

type Values = Partial<JobValues>

export function valuesOf(job: DetailsResponseContent, units: readonly JobUnit[]): Values {
  const { type, status, name, remark, subJobs: parts = [] } = job
  return {
    type,
    status,
    name,
    remark,
    icon: jobIcon(job.iconUrl, job.iconThumbUrl),
    ...(type === JobType.times && {
      doorPrice: job.price,
      unit: withCode(units, job.unitId),
      duration: job.duration,
      minimum: job.minimum,
    }),
    ...(type === JobType.suite && {
      suitePrice: job.price,
      subJobs: parts.map(({ code, name, unitId }) => ({
        code,
        name,
        unit: withCode(units, unitId),
      })),
      ...Object.fromEntries(parts.map(part => [countKey(part), part.quantity])),
    }),
  }
}

const isPositive = (number = 0) => number > 0

/** A 0 that was stored passes as long as it is left alone. */
const isMistyped = (number?: number, stored?: number) =>
  number !== undefined && number !== stored && !isPositive(number)

export function checksOf({ type, unit }: Values, stored: Values): Checks<JobValues> {
  return {
    type: '请选择项目类型',
    name: '请输入项目名称',
    icon: uploaded({ failed: '项目图标上传失败，请重新上传' }),
    ...(type === JobType.times && {
      doorPrice: price => !isPositive(price) && '请输入正确的上门价格',
      unit: '请选择单位',
      minimum: minimum => isMistyped(minimum, stored.minimum) && '请输入正确的最少数量',
      duration: hours =>
        !same(unit, JobUnit.hour) && isMistyped(hours, stored.duration) && '请输入正确的服务时长',
    }),
    ...(type === JobType.suite && {
      suitePrice: price => !isPositive(price) && '请输入正确的套餐售价',
      subJobs(subJobs = [], values) {
        if (!subJobs.length) return '请选择套餐子项目'
        const lacking = subJobs.find(job => !isPositive(values[countKey(job)]))
        return lacking && `请设置子项目【${lacking.name}】的数量`
      },
    }),
  }
}

/** The job as it is to be stored, but for its code. */
export function jobOf(values: Values): Job {
  const { type, status, name, icon, remark, unit } = values
  return {
    type,
    status,
    name,
    remark,
    unit,
    iconUrl: icon?.remotePath,
    ...(type === JobType.times && {
      price: values.doorPrice,
      duration: same(unit, JobUnit.hour) ? 1 : values.duration,
      minimum: values.minimum ?? 1,
    }),
    ...(type === JobType.suite && { price: values.suitePrice }),
  }
}

export function requestOf(values: Values): SaveRequestContent {
  // Only the catalogue's switch sends the status.
  const { unit, status, ...job } = jobOf(values)
  const { subJobs = [] } = job.type === JobType.suite ? values : {}
  return {
    ...job,
    unitId: unit?.code,
    subJobs: subJobs.map(part => ({ code: part.code, quantity: values[countKey(part)] })),
  }
}
