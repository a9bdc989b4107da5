import { expect, test } from 'vitest'
import { loadPinyin } from '#/common/reference/pinyin'
import { keyedRows } from './keyed-rows'

test('names stand under their letters, in the order of their sounds', async () => {
  const names = ['周杰', '李四', 'amy', '12', '', ' 李三', '曾小贤', '单雄信']
  const rows = keyedRows(names, name => name, await loadPinyin('people'))
  expect(rows.map(row => ('item' in row ? row.item : `${row.key}:`))).toEqual([
    '#:',
    '',
    '12',
    'A:',
    'amy',
    'L:',
    ' 李三',
    '李四',
    'S:',
    '单雄信',
    'Z:',
    '曾小贤',
    '周杰',
  ])
})
