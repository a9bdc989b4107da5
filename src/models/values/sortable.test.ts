/*
 * Tests the comparator on one mixed list in which each of its three steps decides something.
 */
import { expect, test } from 'vitest'
import { pinyinStringComparator } from './sortable'

test('sorts by the larger sortId, then by pinyin, then by name', () => {
  // A `sortId` of 0 still beats a missing one, which counts as minus infinity. Without pinyin a
  // name sorts as the empty text, ahead of the others that have no `sortId`.
  const sorted = [
    { name: '月嫂', pinyin: 'yue sao' },
    { name: '保姆', pinyin: 'bao mu' },
    { name: '李丽', pinyin: 'li li' },
    { name: '李力', pinyin: 'li li' },
    { name: '无拼音' },
    { name: '保洁', pinyin: 'bao jie', sortId: 0 },
    { name: '钟点工', pinyin: 'zhong dian gong', sortId: 9 },
  ].sort(pinyinStringComparator)
  expect(sorted.map(({ name }) => name)).toEqual([
    '钟点工',
    '保洁',
    '无拼音',
    '保姆',
    '李丽',
    '李力',
    '月嫂',
  ])
})
