import { expect, test } from 'vitest'
import { loadPinyin } from './pinyin'

test('surnames sound as such in names of people alone', async () => {
  const ofPeople = await loadPinyin('people')
  expect(['曾小贤', '单雄信', 'Tom'].map(ofPeople)).toEqual([
    'zeng xiao xian',
    'shan xiong xin',
    'tom',
  ])
  const pinyin = await loadPinyin()
  expect(['单次保洁', '乐山市'].map(pinyin)).toEqual(['dan ci bao jie', 'le shan shi'])
})
