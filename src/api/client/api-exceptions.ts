import type { Sending } from './sendings'

/** The service refused the call: `message` is its own text for the user. */
export class ApiException extends Error {
  override readonly name = 'ApiException'

  constructor(
    readonly code: number | undefined,
    message: string,
  ) {
    super(message)
  }
}

/** The answer came with a success status other than 200. */
export class HttpStatusCodeException extends Error {
  override readonly name = 'HttpStatusCodeException'

  constructor(
    readonly statusCode: number,
    message: string,
  ) {
    super(message)
  }
}

export type TransportErrorKind = 'connectTimeout' | 'receiveTimeout' | 'status' | 'other'

/** No answer to read: no connection, too late, or an error status. */
export class TransportError extends Error {
  override readonly name = 'TransportError'

  constructor(
    readonly kind: TransportErrorKind,
    message: string,
    /** Known for certain: the service has not carried it out. */
    readonly isUndone = false,
  ) {
    super(message)
  }
}

/** Nobody knows whether a save was carried out, for no answer says so. */
export class UnsureError extends Error {
  override readonly name = 'UnsureError'

  constructor(
    cause: unknown,
    readonly sending: Sending,
  ) {
    super('没有收到结果, 可能已经成功, 请先核对再重试!', { cause })
  }
}

/** The user was asked whether the same is to be sent again, and it is not. */
export class NotRepeatedError extends Error {
  override readonly name = 'NotRepeatedError'
}
