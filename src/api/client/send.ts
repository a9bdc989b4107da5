import { TransportError } from './api-exceptions'

export interface HttpRequest {
  address: string
  headers: Record<string, string>
  body: string | FormData
  onProgress?: (sent: number, total: number) => void
  /** Milliseconds that the service may take once it has the body. */
  answerWithin?: number
}

export interface HttpAnswer {
  status: number
  statusText: string
  text: string
}

export const connectTimeout = 5000
export const receiveTimeout = 3000
/** How long an upload may show no sign of going on. */
export const silenceTimeout = 20_000

export const transportErrors = {
  connect: (isUndone = true) => new TransportError('connectTimeout', '网络连接超时', isUndone),
  receive: (limit = receiveTimeout) =>
    new TransportError('receiveTimeout', `Receiving data timeout[${limit}ms]`),
  other: (isUndone = false) => new TransportError('other', '网络连接异常', isUndone),
}

let transport = sendFromPage

/** A phone has a way of its own, on which no host has to allow the app's origin. */
export function setTransport(other: typeof transport) {
  transport = other
}

/** Posts a request. Any status is an answer; without one it fails with a `TransportError`. */
export async function send(request: HttpRequest) {
  // Before and not after: a connection that is lost on the way may have taken the request along.
  const isOffline = globalThis.navigator?.onLine === false
  try {
    return await transport(request)
  } catch (error) {
    const isUnexplained = error instanceof TransportError && error.kind === 'other'
    throw isOffline && isUnexplained ? transportErrors.other(true) : error
  }
}

/**
 * XMLHttpRequest, since only it tells when the body has been sent: the time to
 * connect and the time until the answer are limited, an upload between them only in its silences.
 */
function sendFromPage({
  address,
  headers,
  body,
  onProgress,
  answerWithin = receiveTimeout,
}: HttpRequest): Promise<HttpAnswer> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest()
    let timer: ReturnType<typeof setTimeout> | undefined

    const fail = (error: TransportError) => {
      clearTimeout(timer)
      reject(error)
    }
    const limit = (milliseconds: number, error: TransportError) => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        fail(error)
        request.abort()
      }, milliseconds)
    }

    request.upload.onprogress = event => {
      limit(silenceTimeout, transportErrors.connect(false))
      onProgress?.(event.loaded, event.total)
    }
    request.upload.onload = () => limit(answerWithin, transportErrors.receive(answerWithin))
    request.onload = () => {
      clearTimeout(timer)
      resolve({
        status: request.status,
        statusText: request.statusText,
        text: request.responseText,
      })
    }
    request.onerror = () => fail(transportErrors.other())

    request.open('POST', address)
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
    request.send(body)
    limit(connectTimeout, transportErrors.connect())
  })
}
