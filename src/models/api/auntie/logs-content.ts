import { integer, list, record, text, type ValueOf } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

const LogsItem = record({
  /** Who made the change. */
  truename: text,
  content: text,
  createtime: seconds,
})
export type LogsItem = ValueOf<typeof LogsItem>

export const LogsResponseContent = record({ total: integer, list: list(LogsItem) })

export const GetRemarkResponseContent = record({ remark: text })

export const CreateSnapshotResponseContent = record({ historyid: text })
