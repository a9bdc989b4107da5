import { beforeEach, expect, test, vi } from 'vitest'
import { reencode } from '#/base/pictures/reencode'
import { compressMedia, toJpg } from './compress-media'

vi.mock('#/base/pictures/reencode')

const smaller = new Blob(['x'])
beforeEach(() => {
  vi.mocked(reencode).mockReset().mockResolvedValue(smaller)
})

test.each([
  ['a.JPG', 'image/jpeg'],
  ['a.jpeg', 'image/jpeg'],
  ['a.HEIC', 'image/jpeg'],
  ['a.PNG', 'image/png'],
  ['a.gif', 'image/png'],
  ['photo', 'image/png'],
] as const)('the picture %s is uploaded as %s', async (name, type) => {
  const picture = new Blob(['large'])
  expect(await compressMedia(picture, name, 60)).toBe(smaller)
  expect(reencode).toHaveBeenCalledWith(picture, type, 60)
})

test.each([
  { what: 'a video by its name', name: 'a.MP4', type: '', quality: 60 },
  { what: 'a video of an iPhone', name: 'a.MOV', type: 'video/quicktime', quality: 60 },
  { what: 'a picture in full quality', name: 'a.jpg', type: 'image/jpeg', quality: 0 },
])('$what stays as it is', async ({ name, type, quality }) => {
  const media = new Blob(['large'], { type })
  expect(await compressMedia(media, name, quality)).toBe(media)
})

test('what is no JPEG becomes one, and is named like one', async () => {
  const photo = new File([new Uint8Array([0xff, 0xd8, 0xff])], 'photo.JPEG')
  expect(await toJpg(photo)).toBe(photo)
  expect((await toJpg(new File(['GIF89a'], 'misnamed.jpg'))).size).toBe(smaller.size)
  expect((await toJpg(new File([], 'a.b.heic'))).name).toBe('a.b.jpg')
  expect((await toJpg(new File([], 'photo'))).name).toBe('photo.jpg')
})
