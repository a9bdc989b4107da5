import { fileVersion, webUrlPrefix } from '#/common/session/global'

/** A page of the service's web host: `webAddress('/webapp/#/home', company.code, user.unicode)`. */
export function webAddress(path: string, ...parts: (string | undefined)[]) {
  return [webUrlPrefix + path, ...parts].join('/')
}

/** The same page as the app itself shows it. Links that are passed on go without the version. */
export function withAppVersion(address: string) {
  return withQuery(address, `app=${fileVersion}`)
}

export function withQuery(address: string, query: string) {
  return address + (address.includes('?') ? '&' : '?') + query
}
