import { isIos } from '#/platform/platform'
import { version } from '../../../package.json'

const build = import.meta.env.VITE_BUILD_NUMBER

/** A build for developers. Apart from the bundler's mode, so that the real bundle can be tested. */
export const isDebug = import.meta.env.VITE_DEBUG_BUILD === '1'

export const fileVersion = version

/** "V1.3.7", in debug mode with the build number behind it. */
export const versionText = (debugMode: boolean) => `V${version}${debugMode ? `+${build}` : ''}`

/** What every request tells of the app. */
export const requestHead = {
  requesttype: isIos ? 'ios' : 'android',
  version: `${version}+${build}`,
}

/** Where the service's web pages live; a path such as "/html/service.html" follows. */
export const webUrlPrefix =
  (isDebug ? import.meta.env.VITE_WEB_DEBUG : import.meta.env.VITE_WEB_RELEASE) ||
  globalThis.location?.origin

export function apiBaseAddress(debugMode: boolean) {
  const { VITE_API_TEST, VITE_API_DEVELOPMENT, VITE_API_PRODUCTION } = import.meta.env
  const address = !debugMode ? VITE_API_PRODUCTION : isDebug ? VITE_API_DEVELOPMENT : VITE_API_TEST
  return new URL(address, globalThis.location?.href).href
}
