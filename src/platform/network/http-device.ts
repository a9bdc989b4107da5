import { CapacitorHttp, type HttpResponse } from '@capacitor/core'
import {
  connectTimeout,
  type HttpAnswer,
  type HttpRequest,
  receiveTimeout,
  transportErrors,
} from '#/api/client/send'
import { isIos } from '#/platform/platform'

/** Posts a request past the web view, which could only reach hosts that allow its origin. */
export async function sendFromDevice({ body, ...request }: HttpRequest): Promise<HttpAnswer> {
  if (!(body instanceof FormData)) return postFromDevice({ ...request, body })
  const { uploadFromDevice } = await import('./upload-device')
  return uploadFromDevice(body, request)
}

/** What a plugin is told. iOS has one limit for the whole way, and takes the first. */
export const timeLimits = (answerWithin: number) => ({
  connectTimeout: isIos ? Math.max(connectTimeout, answerWithin) : connectTimeout,
  readTimeout: answerWithin,
})

async function postFromDevice({
  address,
  headers,
  body,
  answerWithin = receiveTimeout,
}: HttpRequest & { body: string }): Promise<HttpAnswer> {
  const limits = timeLimits(answerWithin)
  const started = performance.now()
  try {
    const { status, data } = await CapacitorHttp.request({
      method: 'POST',
      url: address,
      headers,
      data: body,
      responseType: 'text',
      ...limits,
    })
    // What is declared as JSON comes parsed, whatever was asked for.
    return { status, statusText: '', text: typeof data === 'string' ? data : JSON.stringify(data) }
  } catch (error) {
    const { code = '', message = '' } = error as { code?: string; message?: string }
    if (code === 'SocketTimeoutException') {
      const isConnected = !/connect|handshake/i.test(message)
      throw isConnected ? transportErrors.receive(answerWithin) : transportErrors.connect()
    }
    // iOS tells what went wrong in the user's language alone: the request may have arrived.
    if (performance.now() - started >= limits.connectTimeout) throw transportErrors.connect(false)
    throw transportErrors.other(neverSent.test(code))
  }
}

/** What Android calls a request that has not left the phone. */
const neverSent = /^(UnknownHost|Connect|NoRouteToHost|SSLHandshake)Exception$/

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
