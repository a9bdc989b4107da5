import { integer, named, record, text } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

/** Names the notice to read, or to mark as read. */
export const MessageIdContent = record({ id: integer })

export const MessageDetailsResponseContent = record({
  id: integer,
  title: text,
  /** HTML */
  content: text,
  staffName: named('truename', text),
  viewTime: named('viewtime', seconds),
  endTime: named('endtime', seconds),
  createTime: named('createtime', seconds),
})
