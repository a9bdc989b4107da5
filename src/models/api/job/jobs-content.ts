import { flag, integer, list, record, text } from '#/base/records/record'
import { looseReal, minutes } from '#/base/records/record-kinds'

export const jobMembers = {
  employcode: text,
  employname: text,
  status: flag,
  type: integer,
  imgurl: text,
  imgurlshow: text,
  sortid: integer,
  comment: text,
  unit: integer,
  /** Hours here. */
  usemin: minutes,
  minnum: integer,
  /** Yuan, unlike other amounts. */
  unitprice: looseReal,
}

export const JobList = list(record(jobMembers))

export const JobsResponseContent = record({ list: JobList })
