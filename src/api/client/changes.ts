import { ChangeNotifier } from '#/base/state/change-notifier'

/** What a save can change, and what lists, details and caches show. */
export type Topic =
  | 'accounts'
  | 'addresses'
  /** What the editor saves of an auntie. Her marks, which the resume takes over, name `aunties` alone. */
  | 'auntieRecords'
  | 'aunties'
  /** What customers have prepaid, when it is changed by hand. An order names `orders` alone. */
  | 'balances'
  | 'cashOutAccounts'
  | 'certificates'
  | 'comments'
  | 'complaints'
  /** Whether a contract's service runs or rests, which its details take over without asking again. */
  | 'contractStatus'
  /** The company's layout and modules. */
  | 'configs'
  | 'contracts'
  /** A customer's status, urgency and tags, which the details take over without asking again. */
  | 'customerMarks'
  | 'customerReferences'
  | 'customerTags'
  | 'customers'
  | 'extraSchedules'
  | 'finances'
  | 'health'
  | 'insurances'
  | 'interviewRoom'
  | 'interviews'
  | 'jobs'
  | 'meetings'
  | 'messages'
  | 'orders'
  /** The stores and the staff as they are kept for a while. */
  | 'organisation'
  /** Every other list of the company that is kept so. */
  | 'references'
  | 'revisits'
  /** Who is signed in, and with that the company. */
  | 'session'
  | 'skills'
  | 'sms'
  | 'staff'
  | 'stores'
  | 'subjects'
  | 'unions'

/** The one way to say "this changed". Endpoints do it by themselves for the topics they name. */
class Changes extends ChangeNotifier {
  readonly #announced = new Map<Topic, number>()

  announce(...topics: Topic[]) {
    for (const topic of topics) this.#announced.set(topic, this.version + 1)
    this.notifyListeners()
  }

  /** Whether one of them was announced after that `version`. */
  since(version: number, topics: readonly Topic[]) {
    return topics.some(topic => (this.#announced.get(topic) ?? 0) > version)
  }
}

export const changes = new Changes()

/** Tells whether something has changed since it was last asked for. */
export class Freshness {
  constructor(
    private readonly topics: readonly Topic[] = [],
    private askedAt = changes.version,
  ) {}

  get isStale() {
    return changes.since(this.askedAt, this.topics)
  }

  renew() {
    this.askedAt = changes.version
  }
}
