/**
 * An address that somebody else wrote, if it may be opened: a whole one, with http or https.
 * "www.x.cn" would lead into the app itself, and "data:" or "javascript:" would run in it.
 */
export function httpAddress(text: string | undefined) {
  const address = text?.trim()
  return address && /^https?:\/\/[^\s/\\?#]/i.test(address) ? address : undefined
}
