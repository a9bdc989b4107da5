import { flag, integer, named, record, required, type ValueOf } from '#/base/records/record'

/** Names a block, one of its items or an advertisement. */
export const EntryIdContent = record({ id: required(integer) })

export const SortRequestContent = record({
  id: required(integer),
  /** Whether it now stands right before the one with `offsetId`, or right after it. */
  isBefore: named('sorttype', required(flag)),
  offsetId: required(integer),
})
export type SortRequestContent = ValueOf<typeof SortRequestContent>
