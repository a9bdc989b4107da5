import { ChangeNotifier } from './change-notifier'

/** Holds one value that a component shows and edits, and that its screen writes and reads. */
export class ValueController<T> extends ChangeNotifier {
  #value: T | undefined
  readonly #equal: (a: T | undefined, b: T | undefined) => boolean

  constructor(value?: T, equal: (a: T | undefined, b: T | undefined) => boolean = Object.is) {
    super()
    this.#value = value
    this.#equal = equal
  }

  get value(): T | undefined {
    return this.#value
  }

  set value(value: T | undefined) {
    if (this.#equal(this.#value, value)) return
    this.#value = value
    this.notifyListeners()
  }

  clear() {
    this.value = undefined
  }
}
