/*
 * Describes the answer that lists the stores with their user counts; `defaultstore` marks the main
 * one.
 */
import { flag, integer, list, named, record, required, text } from '#/base/records/record'

export const StoreListResponseContent = record({
  total: integer,
  list: list(
    record({
      id: required(integer),
      name: named('storename', text),
      address: text,
      isMain: named('defaultstore', flag),
      userCount: named('usercount', integer),
    }),
  ),
})
