import { CachedLists, type CacheOptions } from './cached-lists'

/**
 * A single reference list, taken from the member `list` of the answer. Unlike one of several, it is
 * asked for again as long as it is empty.
 */
export class CachedList<T> {
  readonly #lists: CachedLists<T, 'list'>

  constructor(load: () => Promise<{ list?: T[] }>, options?: CacheOptions<T>) {
    this.#lists = new CachedLists(async () => ({ list: (await load()).list ?? [] }), options)
  }

  clear() {
    this.#lists.clear()
  }

  async get(): Promise<T[]> {
    const list = await this.#lists.get('list')
    if (!list.length) this.#lists.clear()
    return list
  }
}
