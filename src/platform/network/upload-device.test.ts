import type { ProgressStatus, UploadFileOptions } from '@capacitor/file-transfer'
import { beforeEach, expect, test, vi } from 'vitest'
import { uploadFromDevice } from './upload-device'

const files = new Map<string, Buffer>()
const listeners = new Set<(progress: Partial<ProgressStatus>) => void>()
const platform = vi.hoisted(() => ({ isIos: false }))
const uploadFile = vi.fn<(options: UploadFileOptions) => Promise<unknown>>()

type Piece = { path: string; data: string }
const append = async ({ path, data }: Piece) =>
  files.set(path, Buffer.concat([files.get(path) ?? Buffer.alloc(0), Buffer.from(data, 'base64')]))

vi.mock('#/platform/platform', () => platform)
vi.mock('#/base/pictures/data-url', () => ({
  dataUrl: async (blob: Blob) =>
    `data:;base64,${Buffer.from(await blob.arrayBuffer()).toString('base64')}`,
}))
vi.mock('@capacitor/filesystem', () => ({
  Directory: {},
  Filesystem: {
    writeFile: (piece: Piece) => append(piece),
    appendFile: (piece: Piece) => append(piece),
    getUri: async ({ path }: Piece) => ({ uri: path }),
    deleteFile: async ({ path }: Piece) => files.delete(path),
  },
}))
vi.mock('@capacitor/file-transfer', () => ({
  FileTransfer: {
    uploadFile: (options: UploadFileOptions) => uploadFile(options),
    async addListener(_: string, listener: () => void) {
      listeners.add(listener)
      return { remove: () => listeners.delete(listener) }
    },
  },
}))

const bytes = Buffer.from(Uint8Array.from({ length: 2_000_000 }, (_, index) => index % 251))

const answerWithin = 20_000

function upload(onProgress?: (sent: number) => void) {
  const form = new FormData()
  form.append('key', '目录/1.jpg')
  form.append('file', new File([bytes], '证件"1".jpg', { type: 'image/jpeg' }))
  return uploadFromDevice(form, {
    address: 'https://store.example/',
    headers: {},
    onProgress,
    answerWithin,
  })
}

beforeEach(() => void uploadFile.mockReset())

test('the form arrives whole and in its order, and leaves no file behind', async () => {
  let form = new FormData()
  uploadFile.mockImplementation(async ({ path, headers }) => {
    form = await new Response(new Uint8Array(files.get(path) ?? []), { headers }).formData()
    return { responseCode: '204' }
  })
  expect(await upload()).toMatchObject({ status: 204 })
  expect([...form]).toMatchObject([
    ['key', '目录/1.jpg'],
    ['file', { name: '证件"1".jpg', type: 'image/jpeg' }],
  ])
  expect(bytes.equals(Buffer.from(await new Response(form.get('file')).arrayBuffer()))).toBe(true)
  expect(files.size).toBe(0)
})

test('uploads to one address each hear only of their own progress', async () => {
  uploadFile.mockImplementation(async ({ url }) => {
    await vi.waitUntil(() => uploadFile.mock.calls.length === 2)
    for (const listener of listeners) listener({ url, bytes: 1, contentLength: 2 })
    await new Promise(resolve => setTimeout(resolve, 60))
    return { responseCode: '200' }
  })
  const told = [vi.fn(), vi.fn()]
  await Promise.all(told.map(upload))
  for (const onProgress of told) expect(onProgress).toHaveBeenCalledOnce()
})

test('a refusal is an answer, a broken connection is none', async () => {
  uploadFile.mockRejectedValueOnce({ data: { httpStatus: 409, body: 'FileAlreadyExists' } })
  expect(await upload()).toMatchObject({ status: 409, text: 'FileAlreadyExists' })
  uploadFile.mockRejectedValueOnce(new Error('Failed to connect to server.'))
  await expect(upload()).rejects.toMatchObject({ kind: 'other' })
})

test('an upload ends when it stands still, but not for the time that the app slept', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  uploadFile.mockReturnValue(new Promise(() => {}))
  let hasFailed = false
  upload().catch(() => {
    hasFailed = true
  })
  await vi.waitUntil(() => uploadFile.mock.calls.length)
  const hasFailedAfter = async (seconds: number) => {
    vi.advanceTimersByTime(seconds * 1000)
    await new Promise(setImmediate)
    return hasFailed
  }
  // The clock goes on in an app that sleeps, but its timers do not.
  const clock = vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 60_000)
  const outcomes = [await hasFailedAfter(1), await hasFailedAfter(20)]
  clock.mockRestore()
  vi.useRealTimers()
  expect(outcomes).toEqual([false, true])
})

test('an iPhone, which knows one limit, takes the one for the answer', async () => {
  platform.isIos = true
  uploadFile.mockResolvedValue({ responseCode: '204' })
  await upload()
  expect(uploadFile.mock.lastCall).toMatchObject([{ connectTimeout: answerWithin }])
  platform.isIos = false
})
