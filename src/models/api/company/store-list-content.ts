import { integer, list, record, required, text } from '#/base/records/record'

export const StoreListResponseContent = record({
  total: integer,
  list: list(
    record({
      id: required(integer),
      storename: text,
      address: text,
      /** 1 is the head store, 0 a branch. */
      defaultstore: integer,
      usercount: integer,
    }),
  ),
})
