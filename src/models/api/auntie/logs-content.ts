import { integer, list, named, record, text, type ValueOf } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

const LogsItem = record({
  /** Who made the change. */
  staffName: named('truename', text),
  content: text,
  createTime: named('createtime', seconds),
})
export type LogsItem = ValueOf<typeof LogsItem>

export const LogsResponseContent = record({ total: integer, list: list(LogsItem) })

export const GetRemarkResponseContent = record({ remark: text })

export const CreateSnapshotResponseContent = record({ historyId: named('historyid', text) })
