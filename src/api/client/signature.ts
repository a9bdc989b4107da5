import { md5 } from 'js-md5'

/** The signature of an envelope, computed over the JSON text that is sent. */
export function sign(body: string, key: string, token = ''): string {
  const signed = `key=${key.trim()}&${canonical(JSON.parse(body))}&key=${key.trim()}&token=${token.trim()}`
  return md5(signed).toUpperCase()
}

/** Objects and arrays as `key=value` joined by "&" and written inline, keys in code-unit order. */
function canonical(json: unknown): string {
  if (json === null) return ''
  if (typeof json !== 'object') return String(json)
  const members = Array.isArray(json) ? Object.entries(json) : Object.entries(json).sort(byKey)
  return members.map(([key, value]) => `${key}=${canonical(value)}`).join('&')
}

function byKey([a]: [string, unknown], [b]: [string, unknown]) {
  return a < b ? -1 : 1
}
