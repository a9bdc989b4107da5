import { ChangeNotifier } from './change-notifier'

/**
 * A page covers what is below it. A popup is a panel above a page, a dialog asks something, and a
 * busy overlay takes every tap and every press on back until its work is done.
 */
export type LayerKind = 'page' | 'popup' | 'dialog' | 'busy'

/** Something on the stack. Whoever opened it closes it by its own handle, never "the top one". */
export class Layer<TContent = unknown, TResult = unknown> {
  readonly closed: Promise<TResult | undefined>
  /** Closed already, and still drawn while it moves out. */
  leaving = false
  /** Asked at a press on back; true means that the press was used and the layer stays. */
  onBack?: () => boolean
  #resolve!: (result: TResult | undefined) => void

  constructor(
    readonly id: number,
    readonly kind: LayerKind,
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
 * they are drawn: that side tells with `remove` when a closed layer has moved out of sight.
 */
export class PageStack<TContent> extends ChangeNotifier {
  #layers: readonly Layer<TContent>[] = []
  #lastId = 0

  /** Bottom first, with those that are moving out. */
  get layers() {
    return this.#layers
  }

  get top() {
    return this.#layers.findLast(layer => !layer.leaving)
  }

  /** The last one, which back does not close. */
  get root() {
    return this.#layers.find(layer => !layer.leaving)
  }

  /** The page that is seen, whatever stands above it. */
  get page() {
    return this.#layers.findLast(layer => !layer.leaving && layer.kind === 'page')
  }

  push<TResult>(kind: LayerKind, content: TContent, name?: string): Layer<TContent, TResult> {
    const layer = new Layer<TContent, TResult>(++this.#lastId, kind, content, name, this)
    this.#layers = [...this.#layers, layer as Layer<TContent>]
    this.notifyListeners()
    return layer
  }

  /** Opens a page and closes the others, but for those up to the page named `keep`. */
  pushAndClear(content: TContent, name?: string, keep?: string) {
    const place = keep ? this.#place(keep) : -1
    const others = this.#layers.slice(place + 1)
    const page = this.push('page', content, name)
    for (const layer of others) layer.close()
    return page
  }

  /** Closes everything above the page of that name; says whether there is one. */
  backTo(name: string): boolean {
    const place = this.#place(name)
    if (place < 0) return false
    for (const layer of this.#layers.slice(place + 1)) layer.close()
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

  remove(layer: Layer<TContent>) {
    this.#layers = this.#layers.filter(other => other !== layer)
    this.notifyListeners()
  }

  #place(name: string) {
    return this.#layers.findLastIndex(layer => !layer.leaving && layer.name === name)
  }
}
