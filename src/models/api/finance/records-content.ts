import { integer, list, named, record, required, text } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { RecordListItem } from '#/models/money/money-record'
import { TargetType } from '#/models/money/subject'

export const RecordListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  targetType: named('type', coded(TargetType)),
  /** The code of one customer or auntie. */
  targetUnicode: named('unicode', text),
})

export const RecordListResponseContent = record({ total: integer, list: list(RecordListItem) })
