import { integer, list, record, text } from '#/base/record'

export const StoreListResponseContent = record({
  total: integer,
  list: list(
    record({
      id: integer,
      storename: text,
      address: text,
      /** 1 is the head store, 0 a branch. */
      defaultstore: integer,
      usercount: integer,
    }),
  ),
})
