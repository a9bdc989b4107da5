/*
 * Describes the JSON bodies for listing the sources of one `type` and for adding a source. A new
 * one is sent with `type` and name only; its code comes back in the answer.
 */
import { flag, integer, list, named, record, text } from '#/base/records/record'

/** `type` 0 stands for the sources of customers. */
export const ReferencesRequestContent = record({ type: integer })

export const ReferencesResponseContent = record({
  list: list(
    record({
      code: named('sourcecode', text),
      name: named('sourcename', text),
      systemCode: named('sysdata', flag),
    }),
  ),
})

export const NewReferenceRequestContent = record({ type: integer, name: named('sourcename', text) })

export const NewReferenceResponseContent = record({ code: named('sourcecode', text) })
