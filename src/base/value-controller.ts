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
    this.setValue(value)
  }

  /** Says whether the value changed. */
  setValue(value: T | undefined, { notify = true } = {}): boolean {
    if (this.#equal(this.#value, value)) return false
    this.#value = value
    if (notify) this.notifyListeners()
    return true
  }

  clear() {
    this.value = undefined
  }
}
