import { ChangeNotifier } from './change-notifier'

/** Holds one value that a component shows and edits, and that its screen writes and reads. */
export class ValueController<T> extends ChangeNotifier {
  #value: T | undefined
  #mistake: string | undefined
  #isRequired: boolean

  constructor(value?: T, { isRequired = false } = {}) {
    super()
    this.#value = value
    this.#isRequired = isRequired
  }

  get value(): T | undefined {
    return this.#value
  }

  set value(value: T | undefined) {
    this.#change(value)
  }

  /** For what follows from the value: `subscribe` also tells of a mark that comes or goes. */
  subscribeToValue(listener: () => void) {
    let last = this.#value
    return this.subscribe(() => {
      if (Object.is(this.#value, last)) return
      last = this.#value
      listener()
    })
  }

  /** What is wrong with a text that was typed here and gives no value: the row is not an empty one. */
  get mistake() {
    return this.#mistake
  }

  set mistake(mistake: string | undefined) {
    this.#change(undefined, mistake)
  }

  /** Whether its row must not stay empty. A form knows that from its checks. */
  get isRequired() {
    return this.#isRequired
  }

  set isRequired(isRequired: boolean) {
    if (isRequired === this.#isRequired) return
    this.#isRequired = isRequired
    this.notifyListeners()
  }

  clear() {
    this.value = undefined
  }

  #change(value: T | undefined, mistake?: string) {
    if (Object.is(value, this.#value) && mistake === this.#mistake) return
    this.#value = value
    this.#mistake = mistake
    this.notifyListeners()
  }
}
