import { integer, record, text } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'

export const NewMessageRequestContent = record({ title: text, content: text, endtime: day })

export const NewMessageResponseContent = record({ id: integer })
