import {
  ApiException,
  HttpStatusCodeException,
  NotRepeatedError,
  TransportError,
  UnsureError,
} from '#/api/client/api-exceptions'
import { FormatError } from '#/base/records/record'
import { pushOverAll } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { isDebug } from './global'
import { profileUtils } from './profile-utils'

/** What the user is told of a failed call. */
export function failureText(error: unknown): string {
  if (
    error instanceof ApiException ||
    error instanceof HttpStatusCodeException ||
    error instanceof UnsureError
  ) {
    return error.message
  }
  if (error instanceof TransportError) {
    return isTimeout(error) ? '网络连接超时, 请重试!' : `${error.message}, 请重试!`
  }
  return isDebug ? String(error) : '发生未知错误'
}

export function isTimeout(error: TransportError) {
  return error.kind === 'connectTimeout' || error.kind === 'receiveTimeout'
}

/** Whether the service no longer knows the token. */
export const isSignedOut = (error: unknown): error is ApiException =>
  error instanceof ApiException && error.code === 401

export interface FailureOptions {
  isQuiet?: () => boolean
  /** What has failed, below the reason. Left out where nobody knows. */
  failedText?: string
}

const told = new WeakSet<Error>()

/**
 * Shows a failure as a toast, once however many hands it goes through, and passes it on. When the
 * service no longer knows the token, that also leads to the sign-in. `isQuiet` is for what the user
 * has not asked for: "请重试!" would seem to speak of what he has just done.
 */
export function authorized<T>(
  call: Promise<T>,
  { isQuiet = () => false, failedText }: FailureOptions = {},
): Promise<T> {
  const { token } = profileUtils.profile
  call.catch(error => {
    if (told.has(error) || error instanceof NotRepeatedError) return
    // A late answer says nothing of the sign-in that has come since.
    const isRefused = isSignedOut(error) && token && token === profileUtils.profile.token
    const fault = error instanceof UnsureError ? error.cause : error
    if (fault instanceof FormatError) console.error(String(fault))
    if (isQuiet() && !isRefused) return
    if (error instanceof Error) told.add(error)
    const isCertain = failedText && !(error instanceof UnsureError)
    showToast(failureText(error) + (isCertain ? `\n${failedText}` : ''))
    if (!isRefused) return
    profileUtils.forgetToken()
    // What was being typed stays for the same user, and so do the pictures in sight.
    void pushOverAll('/login')
  })
  return call
}
