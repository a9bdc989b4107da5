import { flag, integer, list, record, text } from '#/base/records/record'

/** `type` 0 stands for the tags of customers. */
export const TagsRequestContent = record({ type: integer })

export const TagsResponseContent = record({
  list: list(record({ code: text, tagname: text, sysdata: flag })),
})

export const NewTagRequestContent = record({ type: integer, tagname: text })

export const NewTagResponseContent = record({ code: text })
