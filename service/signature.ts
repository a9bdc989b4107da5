import { createHash } from 'node:crypto'

/** Upper-case MD5 over the canonical text of an envelope as it was received. */
export function signature(envelope: unknown, key: string, token = '') {
  const text = `key=${key}&${canonical(envelope)}&key=${key}&token=${token.trim()}`
  return createHash('md5').update(text).digest('hex').toUpperCase()
}

function canonical(value: unknown): string {
  if (value === null || typeof value !== 'object') return String(value ?? '')
  const keys = Array.isArray(value) ? [...value.keys()] : Object.keys(value).sort()
  return keys.map(key => `${key}=${canonical((value as Record<string, unknown>)[key])}`).join('&')
}
