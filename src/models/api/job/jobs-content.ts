import { flag, integer, list, named, record, text, withDefault } from '#/base/records/record'
import { coded, looseReal, minutes } from '#/base/records/record-kinds'
import { JobType } from '#/models/values/job-type'

export const jobMembers = {
  code: named('employcode', text),
  name: named('employname', text),
  status: flag,
  type: coded(JobType),
  iconUrl: named('imgurl', text),
  iconThumbUrl: named('imgurlshow', text),
  sortId: named('sortid', withDefault(integer, 0)),
  remark: named('comment', text),
  unitId: named('unit', integer),
  /** Hours here. */
  duration: named('usemin', minutes),
  minimum: named('minnum', integer),
  /** Yuan, unlike other amounts. */
  price: named('unitprice', looseReal),
}

export const JobList = list(record(jobMembers))

export const JobsResponseContent = record({ list: JobList })
