/** Something that changes, and tells whoever listens. Components read it with `useNotifier`. */
export class ChangeNotifier {
  readonly #listeners = new Set<() => void>()
  #version = 0

  /** Grows with every notification. */
  get version() {
    return this.#version
  }

  readonly subscribe = (listener: () => void) => {
    this.#listeners.add(listener)
    return () => {
      this.#listeners.delete(listener)
    }
  }

  notifyListeners() {
    this.#version++
    for (const listener of [...this.#listeners]) listener()
  }
}
