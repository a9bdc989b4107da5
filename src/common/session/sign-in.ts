import { ApiException, HttpStatusCodeException, TransportError } from '#/api/client/api-exceptions'
import { changes } from '#/api/client/changes'
import { userApi } from '#/api/user-api'
import { failureText, isTimeout } from './failures'
import { profileNotifier } from './profile-change-notifier'

/** Signs in and loads the profile. After a failure nobody is signed in. */
export async function signIn(username: string | undefined, password: string | undefined) {
  try {
    profileNotifier.token = await userApi.login(username, password)
    // What was loaded for whoever was signed in before may be another company's.
    changes.announce('session')
    await profileNotifier.setProfileFromApi(await userApi.info(), username)
    // Not earlier: each change stores the profile, and with it the token.
    profileNotifier.messageCount = 0
  } catch (error) {
    profileNotifier.token = undefined
    throw error
  }
}

/** What the user is told when a sign-in failed; `unknown` begins the text of an unforeseen failure. */
export function signInFailureText(error: unknown, unknown: string): string {
  if (error instanceof HttpStatusCodeException) return `${error.message} ${error.statusCode}`
  if (error instanceof ApiException) return error.message
  if (error instanceof TransportError) {
    if (isTimeout(error)) return failureText(error)
    return error.kind === 'other' ? '网络连接异常，请检查网络' : `发生未知错误，${error.message}`
  }
  return unknown + (error instanceof Error ? error.message : String(error))
}
