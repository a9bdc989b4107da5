/*
 * Describes the bodies for listing the tags of one `type` and for adding a tag, whose code comes
 * back under the plain key `code`.
 */
import { flag, integer, list, named, record, text } from '#/base/records/record'

/** `type` 0 stands for the tags of customers. */
export const TagsRequestContent = record({ type: integer })

export const TagsResponseContent = record({
  list: list(
    record({ code: text, name: named('tagname', text), systemCode: named('sysdata', flag) }),
  ),
})

export const NewTagRequestContent = record({ type: integer, name: named('tagname', text) })

export const NewTagResponseContent = record({ code: text })
