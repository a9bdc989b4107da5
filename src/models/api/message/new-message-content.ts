import { integer, record, text } from '#/base/record'
import { day } from '#/base/record-kinds'

export const NewMessageRequestContent = record({ title: text, content: text, endtime: day })

export const NewMessageResponseContent = record({ id: integer })
