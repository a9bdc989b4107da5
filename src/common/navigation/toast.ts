import { ChangeNotifier } from '#/base/state/change-notifier'

export interface Toast {
  id: number
  message: string
  gravity: 'center' | 'bottom'
}

/** In milliseconds: at least, and for each character that has to be read. */
const shortest = 2000
const reading = 120
/** Half the height of a toast of three lines. */
const reach = 48

class Toaster extends ChangeNotifier {
  toast?: Toast
  #timer?: ReturnType<typeof setTimeout>

  show(message: string, gravity: Toast['gravity']) {
    this.#set({ id: (this.toast?.id ?? 0) + 1, message, gravity })
    clearTimeout(this.#timer)
    this.#timer = setTimeout(
      () => this.#set(undefined),
      Math.max(shortest, message.length * reading),
    )
  }

  /** Moves a toast from the middle of the screen to its bottom, if it would cover this. */
  keepClearOf({ top, bottom }: DOMRect) {
    const middle = innerHeight / 2
    const covers = top < middle + reach && bottom > middle - reach
    if (this.toast && covers) this.#set({ ...this.toast, gravity: 'bottom' })
  }

  #set(toast: Toast | undefined) {
    this.toast = toast
    this.notifyListeners()
  }
}

export const toaster = new Toaster()

/** A short message above everything else; a new one takes the place of the old. */
export function showToast(message: string, { gravity = 'center' as Toast['gravity'] } = {}) {
  toaster.show(message, gravity)
}
