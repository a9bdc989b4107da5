import { integer, list, record, required, text } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'

export const StaffStatisticsRequestContent = record({ stime: day, etime: day, adminunicode: text })

/** How many records there are in all, and how many each member of staff entered. */
export const StaffStatisticsResponseContent = record({
  total: integer,
  admintotal: required(list(record({ truename: text, total: integer }))),
})
