import { flag, record, text } from '#/base/records/record'

export const SortRequestContent = record({
  employcode: text,
  /** Whether it goes right before the neighbour, else right behind. */
  sorttype: flag,
  sortemploycode: text,
})
