import { FileTransfer, type FileTransferError } from '@capacitor/file-transfer'
import { Directory, Filesystem } from '@capacitor/filesystem'
import { TransportError } from '#/api/client/api-exceptions'
import {
  type HttpAnswer,
  type HttpRequest,
  receiveTimeout,
  silenceTimeout,
  transportErrors,
} from '#/api/client/send'
import { dataUrl } from '#/base/pictures/data-url'
import { isIos } from '#/platform/platform'
import { timeLimits } from './http-device'

type Upload = Omit<HttpRequest, 'body'>

/**
 * Only files are sent with progress, and the phone would put a form's fields in an order of its own.
 * So the whole form is written to a file, which goes out as it is.
 */
export async function uploadFromDevice(form: FormData, upload: Upload): Promise<HttpAnswer> {
  const id = `upload-${crypto.getRandomValues(new Uint32Array(3)).join('')}`
  const file = { path: id, directory: Directory.Cache }
  try {
    await write(multipart(form, id), file)
    return await transfer((await Filesystem.getUri(file)).uri, {
      ...upload,
      // Progress is told by address, which all uploads share. The fragment is not sent.
      address: `${upload.address}#${id}`,
      headers: { ...upload.headers, 'Content-Type': `multipart/form-data; boundary=${id}` },
    })
  } finally {
    Filesystem.deleteFile(file).catch(() => {})
  }
}

function multipart(form: FormData, boundary: string) {
  const quoted = (name: string) => `"${name.replace(/["\r\n]/g, encodeURIComponent)}"`
  const parts = [...form].flatMap(([name, value]) => [
    `--${boundary}\r\nContent-Disposition: form-data; name=${quoted(name)}`,
    typeof value === 'string'
      ? ''
      : `; filename=${quoted(value.name)}\r\nContent-Type: ${value.type || 'application/octet-stream'}`,
    '\r\n\r\n',
    value,
    '\r\n',
  ])
  return new Blob([...parts, `--${boundary}--\r\n`])
}

/** Bytes cross to the phone as text: a video in one piece would take all memory. */
async function write(bytes: Blob, file: { path: string; directory: Directory }) {
  const pieceSize = 750_000
  for (let start = 0; start < bytes.size; start += pieceSize) {
    const data = (await dataUrl(bytes.slice(start, start + pieceSize))).replace(/^.*,/, '')
    await (start
      ? Filesystem.appendFile({ ...file, data })
      : Filesystem.writeFile({ ...file, data }))
  }
}

async function transfer(
  path: string,
  { address, headers, onProgress, answerWithin = receiveTimeout }: Upload,
) {
  let silentSeconds = 0
  const listener = await FileTransfer.addListener('progress', ({ url, bytes, contentLength }) => {
    if (!url.endsWith(new URL(address).hash)) return
    silentSeconds = 0
    onProgress?.(bytes, contentLength)
  })
  // Android itself limits only the connecting and the answer. An iPhone ends what stands still, and
  // tells of no progress before the end.
  let watch: ReturnType<typeof setInterval> | undefined
  const silence = new Promise<never>((_, reject) => {
    if (isIos) return
    // Counted, not taken from the clock: that goes on while the app sleeps, and the upload does not.
    watch = setInterval(() => {
      if (++silentSeconds * 1000 >= silenceTimeout) reject(transportErrors.connect(false))
    }, 1000)
  })
  const upload = FileTransfer.uploadFile({
    method: 'POST',
    url: address,
    path,
    headers,
    progress: !isIos,
    ...timeLimits(answerWithin),
  })
  try {
    const { responseCode, response = '' } = await Promise.race([upload, silence])
    return { status: Number(responseCode), statusText: '', text: response }
  } catch (error) {
    if (error instanceof TransportError) throw error
    const { httpStatus, body = '' } = (error as { data?: FileTransferError }).data ?? {}
    if (httpStatus) return { status: httpStatus, statusText: '', text: body }
    throw transportErrors.other()
  } finally {
    clearInterval(watch)
    void listener.remove()
  }
}
