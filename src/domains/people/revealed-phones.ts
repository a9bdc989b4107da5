import { Freshness } from '#/api/client/changes'
import { ChangeNotifier } from '#/base/state/change-notifier'

/** The numbers that the service has told in full, until somebody signs in anew. */
class RevealedPhones extends ChangeNotifier {
  #phones = new Map<string, string>()
  #session = new Freshness(['session'])

  keep(id: string, phone: string) {
    this.#forgetOthers()
    this.#phones.set(id, phone)
    this.notifyListeners()
  }

  /** A number that has been changed since no longer fits what the service shows of it. */
  full(id: string, masked = '') {
    this.#forgetOthers()
    const phone = this.#phones.get(id) ?? ''
    const shown = masked.split('*')
    const fits = phone.startsWith(shown[0] ?? '') && phone.endsWith(shown.at(-1) ?? '')
    return phone && shown.length > 1 && fits ? phone : masked
  }

  #forgetOthers() {
    if (!this.#session.isStale) return
    this.#session = new Freshness(['session'])
    this.#phones.clear()
  }
}

export const revealedPhones = new RevealedPhones()
