import { expect, test } from 'vitest'
import type { PhotoType } from '#/models/api/auntie/details-content'
import { Gender } from '#/models/values/personal-values'
import { cardTitle, publicPictures } from './card-data'

test.each([
  ['王秀英', Gender.female, '王阿姨'],
  ['李', Gender.male, '李先生'],
  ['𠮷小芳', undefined, '𠮷阿姨'],
  [undefined, undefined, '阿姨'],
])('%s is introduced by no more than her family name', (name, gender, title) => {
  expect(cardTitle({ name, gender })).toBe(title)
})

test('a card shows the first four pictures that customers may see', () => {
  const files: [string, PhotoType][] = [
    ['card.jpg', 'privacy'],
    ['a.jpg', 'publicity'],
    ['clip.mp4', 'publicity'],
    ['b.jpg', 'license'],
    ['c.jpg', 'publicity'],
    ['d.jpg', 'publicity'],
    ['e.jpg', 'publicity'],
  ]
  const images = files.map(([url, type], id) => ({ id, url, thumbUrl: `s-${url}`, type }))
  const shown = publicPictures({ images }).map(({ thumbPath }) => thumbPath)
  expect(shown).toEqual(['s-a.jpg', 's-b.jpg', 's-c.jpg', 's-d.jpg'])
})
