import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

const newestItem = {
  id: integer,
  title: text,
  status: integer,
  /** Who published it. */
  staffName: named('truename', text),
  /** When the signed-in user read it. */
  viewTime: named('viewtime', seconds),
  endTime: named('endtime', seconds),
  createTime: named('createtime', seconds),
}

export const NewestRequestContent = record({ limit: integer })

/** `total` counts what the signed-in user has not read, in the list or not. */
export const NewestResponseContent = record({ total: integer, list: list(record(newestItem)) })

export const MessageListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  status: integer,
})

/** `type` tells what kind of record `relationId` names. */
const MessageListItem = record({
  ...newestItem,
  type: integer,
  relationId: named('relationid', text),
})
export type MessageListItem = ValueOf<typeof MessageListItem>

export const MessageListResponseContent = record({ total: integer, list: list(MessageListItem) })
