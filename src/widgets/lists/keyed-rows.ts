import { pinyinStringComparator } from '#/models/values/sortable'

interface ItemRow<T> {
  key: string
  item: T
  name: string
  pinyin: string
}

/** The heading of a letter, or an item below it. */
export type KeyedRow<T> = { key: string } | ItemRow<T>

/**
 * Files items under the first letter of their names in pinyin, with a heading for each letter.
 * What begins with none stands in front, under "#".
 */
export function keyedRows<T>(
  items: readonly T[],
  nameOf: (item: T) => string,
  pinyinOf: (text: string) => string,
): KeyedRow<T>[] {
  const rows = items
    .map((item): ItemRow<T> => {
      const name = nameOf(item)
      const pinyin = pinyinOf(name.trim())
      return { key: /^[a-z]/.exec(pinyin)?.[0].toUpperCase() ?? '#', item, name, pinyin }
    })
    .sort(pinyinStringComparator)
  const keys = [...new Set(rows.map(({ key }) => key))].sort()
  return keys.flatMap(key => [{ key }, ...rows.filter(row => row.key === key)])
}
