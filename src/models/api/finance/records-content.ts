import { integer, list, named, record, text } from '#/base/record'
import { coded } from '#/base/record-kinds'
import { RecordListItem } from '#/models/money-record'
import { TargetType } from '#/models/subject'

export const RecordListRequestContent = record({
  page: integer,
  limit: integer,
  targetType: named('type', coded(TargetType)),
  /** The code of one customer or auntie. */
  targetUnicode: named('unicode', text),
})

export const RecordListResponseContent = record({ total: integer, list: list(RecordListItem) })
