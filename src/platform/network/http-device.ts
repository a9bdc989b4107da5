import { CapacitorHttp, type HttpResponse } from '@capacitor/core'
import {
  connectTimeout,
  type HttpAnswer,
  type HttpRequest,
  receiveTimeout,
  transportErrors,
} from '#/api/client/send'

/** Posts a request past the web view, which could only reach hosts that allow its origin. */
export async function sendFromDevice({ body, ...request }: HttpRequest): Promise<HttpAnswer> {
  if (body instanceof FormData) {
    const { uploadFromDevice } = await import('./upload-device')
    return uploadFromDevice(body, request)
  }
  const started = performance.now()
  try {
    const { status, data } = await CapacitorHttp.request({
      method: 'POST',
      url: request.address,
      headers: request.headers,
      data: body,
      responseType: 'text',
      connectTimeout,
      readTimeout: receiveTimeout,
    })
    // What is declared as JSON comes parsed, whatever was asked for.
    return { status, statusText: '', text: typeof data === 'string' ? data : JSON.stringify(data) }
  } catch (error) {
    throw failureOf(error, performance.now() - started)
  }
}

/** Android says which limit ran out. iOS has only the first, and tells of it in the user's language. */
function failureOf(error: unknown, waited: number) {
  if (error instanceof Error && 'code' in error && error.code === 'SocketTimeoutException') {
    return /connect|handshake/i.test(error.message)
      ? transportErrors.connect()
      : transportErrors.receive()
  }
  return waited >= connectTimeout ? transportErrors.connect() : transportErrors.other()
}

export interface Download {
  status: number
  /** With names in lower case. */
  headers: Record<string, string>
  base64: string
}

/** Reads from any host. Fails without a network. */
export async function downloadToDevice(url: string): Promise<Download> {
  const answer = await CapacitorHttp.request({
    method: 'GET',
    url,
    responseType: 'blob',
    // Longer than for calls: nothing waits in line behind a download.
    connectTimeout: 20_000,
    readTimeout: 20_000,
  })
  const isBytes = answer.status === 200 && typeof answer.data === 'string'
  return { status: answer.status, headers: headersOf(answer), base64: isBytes ? answer.data : '' }
}

function headersOf({ headers }: HttpResponse) {
  return Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]),
  )
}
