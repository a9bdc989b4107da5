import { authorized } from './failures'
import { PersistableMemoryCache } from './persistable-memory-cache'

/**
 * A reference list of the company, asked for once and then kept for a while. An empty answer is
 * asked for again. Fails when the service cannot be asked, after the toast that says so.
 */
export class CachedList<T> {
  readonly #cache = new PersistableMemoryCache<T[]>()
  #running?: Promise<T[]>

  constructor(private readonly load: () => Promise<T[]>) {}

  /** A list of the caller's own, who may change it. */
  async get(): Promise<T[]> {
    const cached = this.#cache.data
    if (cached?.length) return [...cached]
    this.#running ??= this.#ask()
    return [...(await this.#running)]
  }

  clear() {
    this.#cache.remove()
    this.#running = undefined
  }

  #ask() {
    const running: Promise<T[]> = authorized(this.load())
      .then(list => {
        // What was asked before a `clear` may be another company's.
        if (this.#running === running) this.#cache.data = list
        return list ?? []
      })
      .finally(() => {
        if (this.#running === running) this.#running = undefined
      })
    return running
  }
}
