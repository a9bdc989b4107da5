import { ChangeNotifier } from './change-notifier'

/**
 * A page covers what is below it. A popup is a panel above a page, a dialog asks something, and a
 * busy overlay takes every tap and every press on back until its work is done.
 */
export type EntryKind = 'page' | 'popup' | 'dialog' | 'busy'

/** Something on the stack. Whoever opened it closes it by its own handle, never "the top one". */
export class StackEntry<TContent = unknown, TResult = unknown> {
  readonly closed: Promise<TResult | undefined>
  /** Closed already, and still drawn while it moves out. */
  leaving = false
  /** Asked at a press on back; true means that the press was used and the entry stays. */
  onBack?: () => boolean
  #resolve!: (result: TResult | undefined) => void

  constructor(
    readonly id: number,
    readonly kind: EntryKind,
    readonly content: TContent,
    readonly name: string | undefined,
    readonly stack: PageStack<TContent>,
  ) {
    this.closed = new Promise(resolve => {
      this.#resolve = resolve
    })
  }

  /** A second call, or one after the stack was replaced, does nothing. */
  readonly close = (result?: TResult) => {
    if (this.leaving) return
    this.leaving = true
    this.#resolve(result)
    this.stack.notifyListeners()
  }
}

/**
 * The pages, popups, dialogs and overlays of the app, one above the other. Knows nothing of how
 * they are drawn: that side tells with `remove` when a closed entry has moved out of sight.
 */
export class PageStack<TContent> extends ChangeNotifier {
  #entries: readonly StackEntry<TContent>[] = []
  #lastId = 0

  /** Bottom first, with those that are moving out. */
  get entries() {
    return this.#entries
  }

  get top() {
    return this.#entries.findLast(entry => !entry.leaving)
  }

  /** The last one, which back does not close. */
  get root() {
    return this.#entries.find(entry => !entry.leaving)
  }

  /** The page that is seen, whatever stands above it. */
  get page() {
    return this.#entries.findLast(entry => !entry.leaving && entry.kind === 'page')
  }

  push<TResult>(kind: EntryKind, content: TContent, name?: string): StackEntry<TContent, TResult> {
    const entry = new StackEntry<TContent, TResult>(++this.#lastId, kind, content, name, this)
    this.#entries = [...this.#entries, entry as StackEntry<TContent>]
    this.notifyListeners()
    return entry
  }

  /** Opens a page and closes the others, but for those up to the page named `keep`. */
  pushAndClear(content: TContent, name?: string, keep?: string) {
    const place = keep ? this.#place(keep) : -1
    const others = this.#entries.slice(place + 1)
    const page = this.push('page', content, name)
    for (const entry of others) entry.close()
    return page
  }

  /** Closes everything above the page of that name; says whether there is one. */
  backTo(name: string): boolean {
    const place = this.#place(name)
    if (place < 0) return false
    for (const entry of this.#entries.slice(place + 1)) entry.close()
    return true
  }

  /** A press on the back button. False when only the last page is left, and it did not use the press. */
  back(): boolean {
    const top = this.top
    if (!top || top.kind === 'busy' || top.onBack?.()) return true
    if (top === this.root) return false
    top.close()
    return true
  }

  remove(entry: StackEntry<TContent>) {
    this.#entries = this.#entries.filter(other => other !== entry)
    this.notifyListeners()
  }

  #place(name: string) {
    return this.#entries.findLastIndex(entry => !entry.leaving && entry.name === name)
  }
}
