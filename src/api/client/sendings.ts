import { equals } from '#/base/equals'
import { nextTask } from '#/base/tasks/next-task'

/** What a save has sent, or may have. The same once more could be a second booking. */
export interface Sending {
  readonly path: string
  readonly content: unknown
  /** Where the user finds it. Nothing as long as no answer says that it was carried out. */
  readonly foundIn?: string
  /** What the service made of it, such as an order to be paid. */
  readonly answer?: unknown
  /** What the user has agreed to send once more with this. */
  readonly earlier?: Sending
  /** It only sets a state, which may have been changed since: once more does no harm. */
  readonly isRepeatable?: boolean
}

/** What a save waits for, such as a customer who pays. Only true lets it go on. */
export type Step = () => Promise<boolean | undefined>

const minute = 60 * 1000

/** For so many milliseconds, what was carried out counts as done just now. */
const justNow = 60 * minute

/** The memory of the whole app: who looks whether something was carried out has left its form by then. */
class Sendings {
  readonly #times = new Map<Sending, number>()
  #ask = async (_earlier: Sending) => true

  /** Takes the question that the user is asked. */
  askWith(ask: (earlier: Sending) => Promise<boolean>) {
    this.#ask = ask
  }

  keep(sending: Sending) {
    this.#times.set(sending, Date.now())
  }

  /** Gives the same as it was sent before. */
  find({ path, content }: Sending) {
    const wanted = asSeen(content)
    return [...this.#times.keys()].find(
      earlier =>
        earlier.path === path &&
        equals(asSeen(earlier.content), wanted) &&
        !this.#isLongAgo(earlier),
    )
  }

  /**
   * Asks whether this is to be sent again, corrected or not, and then takes the step that the save
   * waits for. Who agrees is not asked a second time, unless that step was declined.
   */
  async mayRepeat(earlier: Sending | undefined, step: Step = async () => true) {
    if (!earlier || earlier.isRepeatable) return step()
    // Whoever sends covers the screen at once: the question comes above that.
    await nextTask()
    if (!(await this.#ask(earlier))) return false
    this.#times.delete(earlier)
    const isDone = await step()
    if (!isDone) this.keep(earlier)
    return isDone
  }

  /** For what has come to nothing after its answer, such as an order that was not paid. */
  retract(answer: unknown) {
    for (const sending of this.#times.keys()) {
      if (sending.answer !== answer) continue
      this.#times.delete(sending)
      // It has not been repeated after all.
      if (sending.earlier) this.keep(sending.earlier)
    }
  }

  /** For a sign-in to another company, which has sent none of them. */
  forget() {
    this.#times.clear()
  }

  #isLongAgo(sending: Sending) {
    return !!sending.foundIn && Date.now() - (this.#times.get(sending) ?? 0) > justNow
  }
}

/**
 * The same people are the same in whatever order they were picked, and so is the same minute: wheels
 * without one for seconds add those of the moment.
 */
const asSeen = (content: unknown) =>
  Object.fromEntries(
    Object.entries(content ?? {}).map(([key, value]) => {
      if (value instanceof Date) return [key, Math.floor(value.getTime() / minute)]
      return [key, Array.isArray(value) ? value.map(item => JSON.stringify(item)).sort() : value]
    }),
  )

export const sendings = new Sendings()
