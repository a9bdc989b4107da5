import { isToday } from '#/base/dates/dates'
import { ChangeNotifier } from '#/base/state/change-notifier'
import { asking, urgency } from './urgency'

/** What a save can change, and what lists, details and caches show. */
export type Topic =
  | 'accounts'
  | 'addresses'
  /** The entries of an auntie's record that are saved one by one. */
  | 'auntieEntries'
  | 'aunties'
  /** What customers have prepaid, when it is changed by hand. An order names `orders` alone. */
  | 'balances'
  | 'cashOutAccounts'
  | 'certificates'
  | 'comments'
  | 'complaints'
  /** The company's layout and modules. */
  | 'configs'
  | 'contracts'
  | 'customerReferences'
  | 'customerTags'
  | 'customers'
  /** Nothing that anybody saves: for what only another day changes. */
  | 'day'
  | 'extraSchedules'
  | 'finances'
  | 'health'
  | 'insurances'
  | 'interviewRoom'
  | 'interviews'
  | 'jobs'
  | 'meetings'
  | 'messages'
  /** The pages of the micro-site, and what it advertises. */
  | 'microsite'
  | 'orders'
  /** The stores and the staff as they are kept for a while. */
  | 'organisation'
  /** Every other list of the company that is kept so. */
  | 'references'
  /** Nothing that anybody saves: the user was away for long, and colleagues have gone on. */
  | 'return'
  | 'revisits'
  /** Who is signed in, and with that the company. */
  | 'session'
  | 'skills'
  | 'sms'
  | 'staff'
  | 'stores'
  | 'subjects'
  | 'unions'
  /** In which store the signed-in user works. */
  | 'workingStore'

/** The one way to say "this changed". Every `save` does it by itself. */
class Changes extends ChangeNotifier {
  /** In their order: the `version` counts them. */
  readonly #all: { topics: readonly Topic[]; isDiscarding?: boolean }[] = []

  announce(...topics: Topic[]) {
    this.#all.push({ topics })
    this.notifyListeners()
  }

  /** The same where what is shown would mislead: it goes at once, and not when the new data comes. */
  discard(...topics: Topic[]) {
    this.#all.push({ topics, isDiscarding: true })
    this.notifyListeners()
  }

  /** Those after that `version` that are about any of these topics. */
  since(version: number, topics: readonly Topic[]) {
    return this.#all
      .slice(version)
      .filter(change => change.topics.some(topic => topics.includes(topic)))
  }
}

export const changes = new Changes()

/** Tells whether what is shown has to be asked for again, and how soon. */
export class Freshness {
  /** Whether the user sees what it is about. What is out of sight lets other requests go first. */
  isInSight = true
  /** The newest call, as long as it runs. */
  #running?: Promise<unknown>
  #hasFailed = false
  #askedOn?: Date

  constructor(
    private readonly topics: readonly Topic[] = [],
    private askedAt = changes.version,
  ) {}

  get isStale() {
    return this.#hasFailed || this.#isOfAnotherDay || this.#news.length > 0
  }

  /** What has changed since it was asked for. */
  get #news() {
    return changes.since(this.askedAt, this.topics)
  }

  /**
   * The next morning, today's visits and birthdays are others, and colleagues have added to the lists
   * that are kept. What names no topics stays as it is.
   */
  get #isOfAnotherDay() {
    return this.topics.length > 0 && this.#askedOn !== undefined && !isToday(this.#askedOn)
  }

  /** Whether what is shown must go until the new data comes. */
  get isDiscarded() {
    return this.#news.some(({ isDiscarding }) => isDiscarding)
  }

  /**
   * For whoever has taken over what a save just changed: that need not be asked for. It stays stale all
   * the same where anything else has changed, where the save got no answer, and while an answer is on
   * its way that may be older.
   */
  renew() {
    if (!this.#running && !this.isDiscarded && this.#news.length < 2) this.askedAt = changes.version
  }

  /** Forgets what has changed until now: for whoever asks anew, or keeps nothing from before. */
  startOver() {
    this.askedAt = changes.version
    this.#askedOn = new Date()
  }

  /** For what lacks something that may come yet: it is asked for again. */
  expire() {
    this.#hasFailed = true
  }

  /** Asks for more of what is shown. */
  ask<T>(load: () => Promise<T>): Promise<T> {
    return asking(() => (this.isInSight ? urgency.inSight : urgency.outOfSight), load)
  }

  /** Asks anew. Counts from this moment, and only if the answer comes to the newest call. */
  async askAnew<T>(load: () => Promise<T>): Promise<T> {
    this.startOver()
    const call = this.ask(load)
    this.#running = call
    this.#hasFailed = false
    try {
      return await call
    } catch (error) {
      if (this.#running === call) this.#hasFailed = true
      throw error
    } finally {
      if (this.#running === call) this.#running = undefined
    }
  }
}
