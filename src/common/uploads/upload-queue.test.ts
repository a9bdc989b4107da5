import { beforeEach, expect, test, vi } from 'vitest'
import { TransportError } from '#/api/client/api-exceptions'
import { type HttpRequest, setTransport } from '#/api/client/send'
import { Media, type UploadMedia } from './media'
import { uploadQueue } from './upload-queue'

const profile = vi.hoisted(() => ({ company: { code: 'C1024' }, token: 'first' }))
vi.mock('#/common/session/profile-utils', () => ({ profileUtils: { profile } }))
vi.mock('#/api/common-api', () => ({
  commonApi: {
    ossSignature: async () => ({
      bucket: 'b',
      host: 'store.cn',
      accessId: 'id',
      policy: 'p',
      signature: 's',
      callbackUrl: 'c',
      dir: 'upload/',
    }),
  },
}))

let answers: (number | 'lost')[] = []
let sent: HttpRequest[] = []
beforeEach(() => {
  sent = []
  setTransport(async request => {
    sent.push(request)
    const status = answers.shift() ?? 204
    if (status === 'lost') throw new TransportError('receiveTimeout', '')
    return { status, statusText: '', text: '' }
  })
})

const video = new File(['film'], 'a.MP4')
const fields = ({ body }: HttpRequest) => (body instanceof FormData ? [...body] : [])
const keys = () => sent.map(request => Object.fromEntries(fields(request)).key)

async function attempt({ task }: UploadMedia) {
  uploadQueue.upload(task)
  await task.completion?.catch(() => {})
  await vi.waitFor(() => expect(uploadQueue.isInQueue(task)).toBe(false), { interval: 1 })
  return task.status
}

test('a file goes to its bucket as a signed form, under a key of its own', async () => {
  const media = Media.upload(video)
  await attempt(media)
  await attempt(Media.upload(video))
  expect(media.remotePath).toMatch(/^upload\/company\/C1024\/\d{6}\/[0-9a-f]{32}\.MP4$/)
  expect(keys()[1]).not.toBe(media.remotePath)
  expect(sent[0]).toMatchObject({
    address: 'https://b.store.cn/',
    headers: { 'x-oss-forbid-overwrite': 'true' },
  })
  expect(sent.map(fields)[0]).toEqual([
    ['OSSAccessKeyId', 'id'],
    ['policy', 'p'],
    ['Signature', 's'],
    ['callback', 'c'],
    ['key', media.remotePath],
    ['file', expect.objectContaining({ name: 'a.MP4', size: 4 })],
  ])
})

test.each([
  { what: 'a refusal', first: 403, second: 204, ends: 'success', keyCount: 1 },
  { what: 'a status that is no success', first: 202, second: 200, ends: 'success', keyCount: 1 },
  {
    what: 'a lost answer, the file kept',
    first: 'lost',
    second: 409,
    ends: 'success',
    keyCount: 1,
  },
  { what: 'a refusal, the key taken', first: 500, second: 409, ends: 'failed', keyCount: 1 },
  { what: 'a key that is taken', first: 409, second: 204, ends: 'success', keyCount: 2 },
] as const)(
  'after $what a second attempt ends as $ends',
  async ({ first, second, ends, keyCount }) => {
    answers = [first, second]
    const media = Media.upload(video)
    expect(await attempt(media)).toBe('failed')
    expect(media.remotePath).toBeUndefined()
    expect(await attempt(media)).toBe(ends)
    expect(new Set(keys()).size).toBe(keyCount)
    expect(media.remotePath).toBe(ends === 'success' ? keys()[1] : undefined)
  },
)

test('a file that the store kept without telling the service is sent anew, also after a lost answer', async () => {
  answers = ['lost', 203, 409, 204]
  const media = Media.upload(video)
  for (const ends of ['failed', 'failed', 'failed', 'success']) {
    expect(await attempt(media)).toBe(ends)
  }
  expect(media.remotePath).not.toBe(keys()[0])
})

test('a file whose save failed is saved again, but not sent again', async () => {
  const register = vi.fn().mockRejectedValueOnce(new Error('offline'))
  const media = Media.upload(video, { register })
  expect([await attempt(media), await attempt(media)]).toEqual(['failed', 'success'])
  expect(sent).toHaveLength(1)
  expect(register.mock.calls).toEqual([[media.remotePath], [media.remotePath]])
})

test('what one user has picked never goes out as the next one signs in', async () => {
  const running = Media.upload(video)
  const waiting = Media.upload(video)
  for (const { task } of [running, waiting]) uploadQueue.upload(task)
  profile.token = 'second'
  await waiting.task.completion?.catch(() => {})
  expect([running.task.status, waiting.task.status, sent.length]).toEqual(['failed', 'failed', 1])
})
