/*
 * Describes the bodies for loading, adding and updating a store. All three share the members in
 * `store`, so a field added there is both loaded and sent.
 */
import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { placeMembers } from '#/models/api/place-members'

const id = required(integer)

const store = {
  name: named('storename', text),
  phone: named('contactphone', text),
  ...placeMembers,
}

/** Under which a store is invoiced and buys insurance. */
const TitleItem = record({ id, title: text, taxId: named('taxid', text), tel: text })
export type TitleItem = ValueOf<typeof TitleItem>

export const StoreInfoRequestContent = record({ id })

export const StoreInfoResponseContent = record({
  ...store,
  /** One of `titles`, or 0 for the company's own. */
  titleId: named('title_id', integer),
  titles: list(TitleItem),
})
export type StoreInfoResponseContent = ValueOf<typeof StoreInfoResponseContent>

export const NewStoreRequestContent = record(store)

/**
 * `titleId` can be sent only here, not with a new store. The ids to choose from come in `titles`
 * when the store is loaded.
 */
export const UpdateStoreRequestContent = record({
  id,
  ...store,
  titleId: named('title_id', integer),
})
