import { Freshness } from '#/api/client/changes'
import { todoApi, todoTopics } from '#/api/todo-api'
import { dayNumber, today } from '#/base/dates/dates'
import { equals } from '#/base/equals'
import { ChangeNotifier } from '#/base/state/change-notifier'
import { authorized } from '#/common/session/failures'
import type { TodoListItem } from '#/models/api/todo/todo-list-content'
import { showLoading } from '#/widgets/overlays/dialogs'
import { type CalendarPage, daysOf } from './calendar-page'

export interface DayTodos {
  day: Date
  todos: readonly TodoListItem[]
}

interface CalendarState {
  page: CalendarPage
  /** The day that is marked. */
  selected: Date
  /** The day that the list is to show: the one last tapped, on a new page the reference day. */
  wanted: Date
  /** How many to-dos each day has, by its `dayNumber`. */
  counts: ReadonlyMap<number, number>
  /** What the list shows. It stays until another day has arrived. */
  shown?: DayTodos
  hasFailed?: boolean
}

/** What the user sees of a request besides its answer. */
interface Signs {
  withOverlay?: boolean
  /** Nobody is told of a failure. */
  isQuiet?: boolean
}

/** Counts the to-dos of the days in sight, and loads those of one day. */
export class CalendarController extends ChangeNotifier {
  readonly freshness = new Freshness(todoTopics)
  /** Today, as of when the days were last counted anew. */
  #referenceDay = today()
  #state: CalendarState = {
    page: { format: 'week', focus: this.#referenceDay },
    selected: this.#referenceDay,
    wanted: this.#referenceDay,
    counts: new Map(),
  }
  /** A day is asked for once, until it is counted anew. */
  readonly #todos = new Map<number, Promise<readonly TodoListItem[] | undefined>>()

  get state() {
    return this.#state
  }

  async setPage(page: CalendarPage) {
    const isSame = equals(daysOf(page), daysOf(this.#state.page))
    this.#change({ page })
    if (isSame) return
    this.#change({ wanted: this.#referenceDay })
    await this.#count()
  }

  async select(day: Date) {
    this.#change({ selected: day, wanted: day })
    const signs = { withOverlay: true }
    if (this.#state.counts.has(dayNumber(day))) await this.#showWanted(signs)
    // Else it is shown once it is counted.
    else if (this.freshness.isStale) await this.#count(signs)
  }

  async backToToday() {
    const day = today()
    this.#referenceDay = day
    await Promise.all([this.select(day), this.setPage({ ...this.#state.page, focus: day })])
  }

  async reload() {
    this.#change({ hasFailed: false })
    await this.#countAnew()
  }

  /** Who looks at today does so the next morning, too. */
  follow() {
    const day = today()
    const { page, selected } = this.#state
    if (equals(selected, this.#referenceDay) && !equals(selected, day)) {
      this.#change({ page: { ...page, focus: day }, selected: day, wanted: day })
    }
    this.#referenceDay = day
    return this.#countAnew({ isQuiet: true })
  }

  async #countAnew(signs?: Signs) {
    this.#todos.clear()
    await this.#count(signs)
  }

  async #count(signs?: Signs) {
    const days = daysOf(this.#state.page)
    const call = this.freshness.askAnew(() =>
      todoApi.summaries({ start: days[0], end: days.at(-1) }),
    )
    const answer = await this.#ask(call, signs)
    if (!answer) return
    const counts = new Map(this.#state.counts)
    for (const day of days.map(dayNumber)) {
      const item = answer.list?.find(item => item.date && dayNumber(item.date) === day)
      counts.set(day, item?.total ?? 0)
      this.#todos.delete(day)
    }
    this.#change({ counts })
    await this.#showWanted(signs)
  }

  async #showWanted(signs?: Signs) {
    const day = this.#state.wanted
    const key = dayNumber(day)
    // After a failed count, a day on another page has none: it is asked for all the same.
    const isFree = this.#state.counts.get(key) === 0
    const todos = isFree ? [] : await (this.#todos.get(key) ?? this.#load(day, signs))
    if (todos && day === this.#state.wanted) this.#change({ shown: { day, todos } })
  }

  #load(day: Date, signs?: Signs) {
    const close = signs?.withOverlay ? showLoading() : undefined
    const request = todoApi.todos({ page: 1, limit: 10, status: 0, date: day })
    const loading = this.#ask(request, signs).then(answer => {
      close?.()
      if (!answer) this.#todos.delete(dayNumber(day))
      return answer && (answer.list ?? [])
    })
    this.#todos.set(dayNumber(day), loading)
    return loading
  }

  /** Gives nothing after a failure. */
  async #ask<T>(call: Promise<T>, signs?: Signs) {
    const isQuiet = () => signs?.isQuiet ?? false
    const answer = await authorized(call, { isQuiet }).catch(() => undefined)
    if (!answer) this.#change({ hasFailed: true })
    return answer
  }

  #change(changes: Partial<CalendarState>) {
    this.#state = { ...this.#state, ...changes }
    this.notifyListeners()
  }
}
