import { integer, record, text } from '#/base/record'
import { seconds } from '#/base/record-kinds'

/** Names the notice to read, or to mark as read. */
export const MessageIdContent = record({ id: integer })

export const MessageDetailsResponseContent = record({
  id: integer,
  title: text,
  /** HTML */
  content: text,
  truename: text,
  viewtime: seconds,
  endtime: seconds,
  createtime: seconds,
})
