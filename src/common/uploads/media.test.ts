import { expect, test, vi } from 'vitest'
import { equals } from '#/base/equals'
import { Media } from './media'

vi.mock('#/common/session/profile-utils', () => ({
  profileUtils: { profile: { system: { fileUrl: 'https://files/' } } },
}))

test.each([
  [{ remoteFullPath: 'HTTP://x/a.jpg' }, 'HTTP://x/a.jpg', undefined],
  [{ remoteFullPath: 'a.jpg' }, 'https://files/a.jpg', 'a.jpg'],
  [{ remoteFullPath: 'a.jpg', remotePath: 'b.jpg' }, 'https://files/b.jpg', 'b.jpg'],
  [{ remoteFullPath: 'http://x/a.jpg', remotePath: 'b.jpg' }, 'http://x/a.jpg', 'b.jpg'],
  [{ remotePath: 'http://x/b.jpg' }, 'http://x/b.jpg', undefined],
  [{ remoteFullPath: 'http://x/a.jpg', remotePath: 'http://x/b.jpg' }, 'http://x/a.jpg', undefined],
])('%o is shown from %s and saved as %s', (addresses, mediaPath, remotePath) => {
  expect(Media.remote(addresses)).toMatchObject({ mediaPath, remotePath, thumbPath: mediaPath })
})

test('a video is known by its name, also with a query behind it', () => {
  expect(Media.stored('http://x/a.MP4?sign=a/b.c')?.isVideo).toBe(true)
  expect(Media.stored('a.mp4x')?.isVideo).toBe(false)
})

test('to a form, a second photo of the same name is a change', () => {
  const photo = () => Media.upload(new File([], 'image.jpg'))
  expect(equals(photo(), photo())).toBe(false)
})
