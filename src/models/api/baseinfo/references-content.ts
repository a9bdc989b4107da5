import { flag, integer, list, record, text } from '#/base/records/record'

/** `type` 0 stands for the sources of customers. */
export const ReferencesRequestContent = record({ type: integer })

export const ReferencesResponseContent = record({
  list: list(record({ sourcecode: text, sourcename: text, sysdata: flag })),
})

export const NewReferenceRequestContent = record({ type: integer, sourcename: text })

export const NewReferenceResponseContent = record({ sourcecode: text })
