export interface PinyinSortable {
  readonly sortId?: number
  /** Without tones, a blank between the syllables. */
  readonly pinyin?: string
  readonly name?: string
}

/** The order of jobs, skills and staff: the larger `sortId` first, then by pinyin, then by name. */
export function pinyinStringComparator(a: PinyinSortable, b: PinyinSortable) {
  return (
    compare(b.sortId ?? -Infinity, a.sortId ?? -Infinity) ||
    compare(a.pinyin ?? '', b.pinyin ?? '') ||
    compare(a.name ?? '', b.name ?? '')
  )
}

function compare<T extends number | string>(a: T, b: T) {
  if (a === b) return 0
  return a < b ? -1 : 1
}
