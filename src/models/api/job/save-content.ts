import { flag, integer, list, named, real, record, text, type ValueOf } from '#/base/records/record'
import { coded, minutes } from '#/base/records/record-kinds'
import { JobType } from '#/models/values/job-type'

/** What is left out stays as it is. */
export const SaveRequestContent = record({
  code: named('employcode', text),
  name: named('employname', text),
  status: flag,
  type: coded(JobType),
  iconUrl: named('imgurl', text),
  remark: named('comment', text),
  unitId: named('unit', integer),
  duration: named('usemin', minutes),
  minimum: named('minnum', integer),
  price: named('unitprice', real),
  subJobs: named(
    'servicelist',
    list(record({ code: named('employcode', text), quantity: named('employnum', integer) })),
  ),
})
export type SaveRequestContent = ValueOf<typeof SaveRequestContent>

export const SaveResponseContent = record({ code: named('employcode', text) })
