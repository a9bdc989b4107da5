import { ApiException, HttpStatusCodeException, TransportError } from '#/api/client/api-exceptions'
import { FormatError } from '#/base/records/record'
import { showToast } from '#/common/navigation/toast'
import { isDebug } from './global'
import { profileUtils } from './profile-utils'

/** What the user is told of a failed call. */
export function failureText(error: unknown): string {
  if (error instanceof ApiException || error instanceof HttpStatusCodeException) {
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

const told = new WeakSet<Error>()

/** Shows a failure as a toast, once however many hands it goes through, and passes it on. */
export function errored<T>(call: Promise<T>): Promise<T> {
  call.catch(error => {
    if (told.has(error)) return
    if (error instanceof Error) told.add(error)
    if (error instanceof FormatError) console.error(String(error))
    showToast(failureText(error))
  })
  return call
}

/**
 * For every call made while signed in. Gives nothing after code 401, which shows the service's
 * message and leads to the sign-in; other failures are shown and passed on.
 */
export function authorized<T>(call: Promise<T>): Promise<T | undefined> {
  return errored(
    call.catch(error => {
      if (!isSignedOut(error)) throw error
      showToast(error.message)
      profileUtils.onLogout()
      return undefined
    }),
  )
}
