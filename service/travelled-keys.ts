/** Behind its path, "<" for a request and ">" for an answer: "company/storelist > list.address". */
const seen = new Set<string>()

/** All keys that handlers have read of requests and sent in answers since the start. */
export const travelledKeys = () => [...seen]

/**
 * The request as it is, but each key that is read of it gets noted, whether it was sent or not. Who
 * copies a whole object takes whatever may be in it, which is noted as "*".
 */
export function noteReads<T>(place: string, request: T): T {
  if (typeof request !== 'object' || !request) return request
  return new Proxy(request, {
    get(target, key, receiver) {
      const value = Reflect.get(target, key, receiver)
      if (Array.isArray(target))
        return typeof value === 'function' ? value : noteReads(place, value)
      const part = `${place}${String(key)}`
      seen.add(part)
      return noteReads(`${part}.`, value)
    },
    ownKeys(target) {
      if (!Array.isArray(target)) seen.add(`${place}*`)
      return Reflect.ownKeys(target)
    },
  })
}

export function noteSent(place: string, answer: unknown) {
  if (Array.isArray(answer)) for (const item of answer) noteSent(place, item)
  else if (typeof answer === 'object' && answer) {
    for (const [key, value] of Object.entries(answer)) {
      if (value == null) continue
      seen.add(`${place}${key}`)
      noteSent(`${place}${key}.`, value)
    }
  }
}
