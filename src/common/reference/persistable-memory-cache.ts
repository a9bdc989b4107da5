import type { Kind } from '#/base/records/record'
import { type PreferenceKey, preferences } from '#/platform/preferences'

const fiveMinutes = 5 * 60 * 1000

/**
 * Keeps one value in memory until it has not been used for a while. With a key it is then written
 * to the preferences, and the next reading brings it back.
 */
export class PersistableMemoryCache<T> {
  #value: T | undefined
  #timer?: ReturnType<typeof setTimeout>
  #end = Number.POSITIVE_INFINITY

  constructor(
    /** Where and how the value is stored; without it, it lives in memory only. */
    readonly stored?: { key: PreferenceKey; kind: Kind<T> },
    /** Milliseconds since the last use; 0 keeps the value for the whole run. */
    readonly lifetime = fiveMinutes,
  ) {}

  get data(): T | undefined {
    // Timers sleep in an app in the background, so the end is checked here as well.
    if (Date.now() >= this.#end) this.#collect()
    this.#value ??= this.#load()
    if (this.#value !== undefined) this.#extend()
    return this.#value
  }

  set data(value: T | undefined) {
    this.#value = value
    this.#extend()
  }

  persist() {
    if (this.#value !== undefined) this.#store(this.#value)
  }

  remove() {
    this.#value = undefined
    if (this.stored) preferences.set(this.stored.key, undefined)
  }

  #extend() {
    if (!this.lifetime) return
    clearTimeout(this.#timer)
    this.#end = Date.now() + this.lifetime
    this.#timer = setTimeout(() => this.#collect(), this.lifetime)
  }

  #collect() {
    clearTimeout(this.#timer)
    this.#end = Number.POSITIVE_INFINITY
    this.#store(this.#value)
    this.#value = undefined
  }

  #store(value: T | undefined) {
    if (!this.stored) return
    const { key, kind } = this.stored
    preferences.set(key, value === undefined ? undefined : JSON.stringify(kind.write(value)))
  }

  /** A stored text that cannot be read counts as none. */
  #load(): T | undefined {
    const text = this.stored && preferences.get(this.stored.key)
    if (!text) return undefined
    try {
      return this.stored?.kind.read(JSON.parse(text))
    } catch {
      return undefined
    }
  }
}
