import { flag, named, record, text } from '#/base/records/record'

export const SortRequestContent = record({
  code: named('employcode', text),
  /** Whether it goes right before the neighbour, else right behind. */
  isBefore: named('sorttype', flag),
  neighbourCode: named('sortemploycode', text),
})
