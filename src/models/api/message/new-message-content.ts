import { integer, named, record, text } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'

export const NewMessageRequestContent = record({
  title: text,
  content: text,
  endTime: named('endtime', day),
})

export const NewMessageResponseContent = record({ id: integer })
