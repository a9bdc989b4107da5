import { expect, test, vi } from 'vitest'
import { ValueController } from '#/base/state/value-controller'
import { Media } from '#/common/uploads/media'
import { takeUpUnsaved } from './unsaved'

const profile = vi.hoisted(() => ({
  token: 'first',
  user: { unicode: 'U1' },
  system: { fileUrl: 'https://files/' },
}))
vi.mock('#/common/session/profile-utils', () => ({ profileUtils: { profile } }))

function failedUpload(storedPath: string) {
  const media = Media.upload(new File([], storedPath))
  Object.assign(media.task, { status: 'failed', storedPath })
  return media
}

function open(...medias: Media[]) {
  const grid = new ValueController<readonly Media[]>(medias)
  return { grid, close: takeUpUnsaved(grid, 'her photos') }
}

test('a grid that its user opens again has what failed, unless her record has it', () => {
  const [failed, unsure] = [failedUpload('a.jpg'), failedUpload('b.jpg')]
  open(failed, unsure).close()
  const stored = Media.remote({ remotePath: 'b.jpg' })
  const { grid, close } = open(stored)
  expect(grid.value).toEqual([stored, failed])
  close()
  profile.token = 'second'
  expect(open().grid.value).toEqual([failed])
  profile.user = { unicode: 'U2' }
  expect(open().grid.value).toEqual([])
})
