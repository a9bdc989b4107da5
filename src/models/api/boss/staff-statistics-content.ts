import { integer, list, named, record, required, text } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'

export const StaffStatisticsRequestContent = record({
  start: named('stime', day),
  end: named('etime', day),
  staffCode: named('adminunicode', text),
})

/** How many records there are in all, and how many each member of staff entered. */
export const StaffStatisticsResponseContent = record({
  total: integer,
  staff: named(
    'admintotal',
    required(list(record({ staffName: named('truename', text), total: integer }))),
  ),
})
