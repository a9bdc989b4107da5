/*
 * Offers templates for a message and sends one to chosen receivers. Templates are asked for by
 * type, and the text goes out in full in either case.
 */
import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { codes } from '#/base/records/record-kinds'

export const TemplateListRequestContent = record({ type: named('typeid', integer) })

const TemplateListItem = record({
  type: named('typeid', integer),
  templateId: named('templateid', integer),
  content: text,
})
export type TemplateListItem = ValueOf<typeof TemplateListItem>

export const TemplateListResponseContent = record({
  total: integer,
  list: required(list(TemplateListItem)),
})

/**
 * Every field is required, so a text of the user's own still has to send the template id 0 instead
 * of leaving it out.
 */
export const SendRequestContent = record({
  /** 0 for a text of the user's own. */
  templateId: named('templateid', required(integer)),
  content: required(text),
  /** 1 for aunties, 0 for customers. */
  userType: named('usertype', required(integer)),
  receivers: named('sendlist', required(codes)),
})
