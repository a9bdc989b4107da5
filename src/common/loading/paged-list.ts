import { Freshness, type Topic } from '#/api/client/changes'
import { equals } from '#/base/equals'
import { ChangeNotifier } from '#/base/state/change-notifier'
import { authorized } from '#/common/session/failures'

type Key = string | number | undefined

/** Which rows are asked for; pages count from 1. */
export interface Paging {
  page: number
  limit: number
}

/** All that a request says besides that. */
export type QueryOf<Request extends Paging> = Omit<Request, keyof Paging>

export interface Page<Row> {
  total?: number
  list?: readonly Row[]
}

export interface PagedListOptions<Row, Query> {
  /**
   * Asks the service for one page. May `show` what it has of it while the rest is on its way. That
   * stands where the rest fails.
   */
  load: (request: Paging & { query: Query }, show: (draft: Page<Row>) => void) => Promise<Page<Row>>
  /** Tells rows apart. Those without an identifier go by their place: `(_, place) => place`. */
  keyOf: (row: Row, place: number) => Key
  query?: Query
  pageSize?: number
  /** What makes the rows stale. */
  on?: readonly Topic[]
  /** The user is not told of a failure. */
  isQuiet?: boolean
}

interface PagedListState<Row> {
  rows: readonly Row[]
  /** How many the service has. */
  total?: number
  busy?: 'searching' | 'refreshing' | 'reloading' | 'loadingMore'
  /** What follows the last row. */
  end: 'more' | 'nothing' | 'failure'
}

interface Answer<Row> {
  total?: number
  /** The place of its first row. */
  start: number
  rows: (readonly [Key, Row])[]
  isFull: boolean
}

/**
 * A list that the service gives page by page, as `PagedListView` shows it. Whatever comes and goes
 * at the service between two pages: no row is passed over, and none is there twice.
 */
export class PagedList<Row, Query = undefined> extends ChangeNotifier {
  readonly keyOf: PagedListOptions<Row, Query>['keyOf']
  readonly freshness: Freshness
  /** The place of the last row in sight, which the view keeps up to date. */
  lastShown = 0
  readonly #options: PagedListOptions<Row, Query>
  readonly #pageSize: number
  #query: Query
  #state: PagedListState<Row> = { rows: [], end: 'more' }

  #rows = new Map<Key, Row>()
  /** What they were asked for with. */
  #rowsQuery?: Query
  #total?: number
  /** The place of the first row that is not here yet. */
  #next = 0
  /** The number of the newest refresh: what was asked for before it no longer counts. */
  #refresh = 0
  #loadingMore?: Promise<void>
  /** Ends with the newest request, names or not. */
  #answered?: Promise<void>

  constructor(options: PagedListOptions<Row, Query>) {
    super()
    this.#options = options
    this.keyOf = options.keyOf
    this.#pageSize = options.pageSize ?? 10
    this.#query = options.query as Query
    this.freshness = new Freshness(options.on)
  }

  get state() {
    return this.#state
  }

  /** Whether rows are here, or known to be none. Until then, a count that came with earlier ones is old. */
  get isAnswered() {
    return this.#state.rows.length > 0 || this.#state.end === 'nothing'
  }

  /** The newest one, whether its rows are here yet or not. */
  get query() {
    return this.#query
  }

  /** Loads anew as if the list had been pulled down. */
  refresh(query = this.#query) {
    return this.#start('refreshing', query)
  }

  /**
   * Loads anew without a sign of it, while the user types. What was overtaken while another request
   * ran is not asked for, so that a slow service does not lag behind.
   */
  search(query: Query) {
    return this.#start('searching', query)
  }

  /**
   * Asks again for the rows down to those in sight, after a change, and then shows them all at once:
   * the list keeps its place. What follows them is loaded when the user comes to it.
   */
  async follow() {
    const { busy } = this.#state
    if (busy === 'searching' || busy === 'refreshing') return this.#start(busy, this.#query)
    if (this.freshness.isDiscarded) this.#drop()
    const refresh = ++this.#refresh
    this.#change({ busy: 'reloading' })
    const { load } = this.#options
    const anew = new PagedList<Row, Query>({
      ...this.#options,
      // The user may have left this list by the next page.
      load: (request, show) => this.freshness.ask(() => load(request, show)),
      query: this.#query,
      isQuiet: true,
    })
    // Where the user has scrolled to meanwhile counts, and no longer after a newer refresh.
    const isShort = () => refresh === this.#refresh && anew.#rows.size <= this.lastShown
    await this.freshness.askAnew(() => anew.#loadWhile(isShort)).catch(() => {})
    if (refresh !== this.#refresh) return
    if (anew.#state.end === 'failure') {
      const { end } = this.#state
      const hasNone = end === 'more' && !this.#rows.size
      return this.#change({ busy: undefined, end: hasNone ? 'failure' : end })
    }
    this.#rows = anew.#rows
    this.#rowsQuery = anew.#rowsQuery
    this.#total = anew.#total
    this.#next = anew.#next
    this.#settle(anew.#state.end)
  }

  /** Loads what follows the last row, or the first page. Two calls at a time are one. */
  loadMore() {
    const { busy, end } = this.#state
    // A tap on "请重试" counts also while the list tries again by itself, without a sign of it.
    if (busy === 'reloading' && end === 'failure' && !this.#rows.size) return this.refresh()
    if (!busy) this.#loadingMore = this.#loadNext()
    return this.#loadingMore
  }

  /** Takes over what was just saved of a row; removes it if `change` gives nothing. */
  changeRow(key: Key, change: (row: Row) => Row | undefined) {
    const row = this.#rows.get(key)
    if (row === undefined) return
    const changed = change(row)
    if (changed !== undefined) this.#rows.set(key, changed)
    else this.#rows.delete(key)
    this.#shift(changed !== undefined ? 0 : -1)
  }

  /** Puts a new row behind those that are here. The page that has it will not bring it twice. */
  appendRow(row: Row) {
    this.#rows.set(this.keyOf(row, this.#rows.size), row)
    this.#shift(0)
  }

  async #loadWhile(isShort: () => boolean) {
    do await this.loadMore()
    while (this.#state.end === 'more' && isShort())
    if (this.#state.end === 'failure' || this.freshness.isStale) throw new Error('Rows are missing')
  }

  async #loadNext() {
    this.#change({ busy: 'loadingMore' })
    const refresh = this.#refresh
    const held = this.#rows.size
    const seen: string[] = []
    let page = Math.floor(this.#next / this.#pageSize) + 1

    while (true) {
      const answer = await this.#ask(page)
      if (refresh !== this.#refresh) return
      if (!answer) return this.#change({ busy: undefined, end: 'failure' })

      const { rows, start, total, isFull } = answer
      // Totals that mean something else, or the same page over and over, must not keep it going.
      const signature = `${rows[0]?.[0]} of ${total}`
      const isMoved = start > this.#next || (total !== this.#total && !seen.includes(signature))
      const isConnected = start === 0 || rows.some(([key]) => this.#rows.has(key))
      // Rows have gone from above: some of this page may have slipped into the one before.
      if (isMoved && !isConnected) page--
      else {
        this.#add(answer)
        const isLonger = this.#rows.size > held
        if (isLonger || !isFull || signature === seen.at(-1)) {
          return this.#settle(isLonger && isFull ? 'more' : 'nothing')
        }
        page++
      }
      seen.push(signature)
    }
  }

  async #start(busy: PagedListState<Row>['busy'], query: Query) {
    const refresh = ++this.#refresh
    this.#query = query
    if (this.freshness.isDiscarded) this.#drop()
    this.#change({ busy })
    if (busy === 'searching') await this.#answered
    if (refresh !== this.#refresh) return
    const answer = await this.#ask(1)
    if (refresh !== this.#refresh) return

    if (answer) {
      this.#rows.clear()
      this.#add(answer)
      this.#settle(answer.isFull ? 'more' : 'nothing')
    } else if (this.#rows.size && equals(query, this.#rowsQuery)) {
      // What is shown may be a draft of another query.
      this.#settle(this.#state.end)
    } else {
      this.#rows.clear()
      this.#next = 0
      this.#settle('failure')
    }
  }

  /** Gives nothing after a failure, of which the user has been told if they asked. */
  async #ask(page: number): Promise<Answer<Row> | undefined> {
    const refresh = this.#refresh
    const { load, isQuiet } = this.#options
    const limit = this.#pageSize
    const start = (page - 1) * limit
    const answer = ({ total, list = [] }: Page<Row>): Answer<Row> => {
      const rows = list.map((row, index) => [this.keyOf(row, start + index), row] as const)
      return { total, start, rows, isFull: rows.length >= limit }
    }
    let end = () => {}
    this.#answered = new Promise(resolve => {
      end = resolve
    })
    let draft: Answer<Row> | undefined
    const show = (page: Page<Row>) => {
      end()
      draft = answer(page)
      if (refresh === this.#refresh) this.#preview(draft)
    }
    const ask = () => {
      const call = load({ page, limit, query: this.#query }, show).catch((error): Page<Row> => {
        if (refresh === this.#refresh) throw error
        return {}
      })
      // What is out of sight is tried again when the user comes to it, and what a draft lacks by itself.
      return authorized(call, {
        isQuiet: () => Boolean(draft) || isQuiet || !this.freshness.isInSight,
      })
    }
    // A further page says nothing of the rows that are here.
    const isAnew = this.#state.busy !== 'loadingMore' || !this.#rows.size
    try {
      return answer(await (isAnew ? this.freshness.askAnew(ask) : this.freshness.ask(ask)))
    } catch {
      if (draft) this.freshness.expire()
      return draft
    } finally {
      end()
    }
  }

  /** Shows rows that are not complete yet. What else follows from them waits until they are. */
  #preview({ rows }: Answer<Row>) {
    const held = this.#state.busy === 'loadingMore' ? this.#rows : []
    this.#change({ rows: [...new Map([...held, ...rows]).values()] })
  }

  #add({ total, start, rows }: Answer<Row>) {
    for (const [key, row] of rows) this.#rows.set(key, row)
    this.#rowsQuery = this.#query
    this.#total = total
    this.#next = start + rows.length
  }

  #drop() {
    this.#rows.clear()
    this.#next = 0
    this.lastShown = 0
    this.#settle('more')
  }

  #shift(by: number) {
    this.freshness.renew()
    this.#next += by
    if (this.#total !== undefined) this.#total += by
    this.#change({ rows: [...this.#rows.values()], total: this.#total })
  }

  #settle(end: PagedListState<Row>['end']) {
    this.#change({ rows: [...this.#rows.values()], total: this.#total, busy: undefined, end })
  }

  #change(state: Partial<PagedListState<Row>>) {
    this.#state = { ...this.#state, ...state }
    this.notifyListeners()
  }
}
