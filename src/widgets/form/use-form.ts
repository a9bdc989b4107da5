import { useState } from 'react'
import { equals } from '#/base/equals'
import { ChangeNotifier } from '#/base/state/change-notifier'
import { useNotifier } from '#/base/state/use-notifier'
import { ValueController } from '#/base/state/value-controller'

export interface Form<Values> {
  /** A controller for each row. Its `value` is that of this moment, also after an `await`. */
  readonly rows: { readonly [K in keyof Values]-?: ValueController<Exclude<Values[K], undefined>> }
  /** What the rows hold as the screen is drawn: for rows that hang on others, and for totals. */
  readonly values: Readonly<Partial<Values>>
  /** Whether they say something else than at the start, or than when they were last saved. */
  readonly isChanged: boolean
  /** Whether anything was ever entered, even what has since been taken back or saved. */
  readonly isTouched: boolean
  /** What the rows hold at this moment. */
  readonly read: () => Readonly<Partial<Values>>
  /** Only the rows that say something else than what is stored. */
  readonly readChanges: () => Readonly<Partial<Values>>
  /** What is wrong with the texts that give no value, by row. */
  readonly mistakes: () => Partial<Record<keyof Values, string>>
  /** Tells these rows that they must not stay empty, and the others that they may. */
  readonly require: (keys: readonly (keyof Values)[]) => void
  /** Lets the rows that nobody has changed here take what is stored by now. */
  readonly catchUp: () => Promise<void>
  /** Writes into several rows. */
  readonly set: (values: Partial<Values>) => void
  /** Takes these values, else the present ones, for what is stored: they count as unchanged. */
  readonly settle: (values?: Partial<Values>) => void
  /** After a save without an answer nobody knows what is stored: what it changed counts as changed. */
  readonly doubt: () => void
}

/**
 * The values of a form, from its first ones on:
 *
 *     const form = useForm<StoreValues>({ name })
 *     <StringInputTile controller={form.rows.name} label="门店名称" />
 *
 * An edit form is mounted once they have been loaded, and says how to load them anew. A save asks
 * again, so that it does not put back what colleagues have changed meanwhile:
 *
 *     const form = useForm(valuesOf(store), () => companyApi.storeInfo({ id }).then(valuesOf))
 *
 * That also renews a value that no row shows, whose check can tell what a colleague has done.
 */
export function useForm<Values extends object>(
  first: Partial<Values> = {},
  /** Gives nothing for a record that is no longer there. */
  loadStored?: () => Promise<Partial<NoInfer<Values>> | undefined>,
): Form<Values> {
  const [state] = useState(() => new FormState(first, loadStored))
  const values = useNotifier(state, state.read)
  const isChanged = useNotifier(state, ({ isChanged }) => isChanged)
  const isTouched = useNotifier(state, ({ isTouched }) => isTouched)
  return { ...state, values, isChanged, isTouched }
}

/** A text or a list that has been emptied says the same as one that was never filled. */
export function isEmptyValue(value: unknown) {
  return value === undefined || value === '' || (Array.isArray(value) && value.length === 0)
}

/** Differs from whatever a row holds. */
const unknown = Symbol()

class FormState<Values extends object> extends ChangeNotifier {
  readonly #controllers = new Map<keyof Values, ValueController<unknown>>()
  isTouched = false
  #stored: Partial<Values>
  #values: Partial<Values>

  /** Rows that start empty need not be listed: each controller is made when it is first asked for. */
  readonly rows = new Proxy({} as Form<Values>['rows'], {
    get: (_, key) => this.#controller(key as keyof Values),
  })

  constructor(
    first: Partial<Values>,
    private readonly loadStored?: () => Promise<Partial<Values> | undefined>,
  ) {
    super()
    this.#stored = first
    this.#values = first
  }

  get isChanged() {
    return keysOf(this.readChanges()).length > 0
  }

  readonly read = () => this.#values

  readonly readChanges = () => {
    const changes: Partial<Values> = {}
    for (const key of keysOf({ ...this.#stored, ...this.#values })) {
      const both = [this.#stored[key], this.#values[key]]
      if (!both.every(isEmptyValue) && !equals(both[0], both[1])) changes[key] = this.#values[key]
    }
    return changes
  }

  readonly mistakes = () => {
    const mistakes: Partial<Record<keyof Values, string>> = {}
    for (const [key, { mistake }] of this.#controllers) if (mistake) mistakes[key] = mistake
    return mistakes
  }

  readonly require = (keys: readonly (keyof Values)[]) => {
    for (const key of keys) this.#controller(key)
    for (const [key, controller] of this.#controllers) controller.isRequired = keys.includes(key)
  }

  readonly catchUp = async () => {
    const stored = await this.loadStored?.()
    if (!stored) return
    const changes = this.readChanges()
    for (const key of keysOf({ ...this.#stored, ...stored })) {
      if (key in changes) continue
      this.#stored = { ...this.#stored, [key]: stored[key] }
      this.#controller(key).value = stored[key]
    }
  }

  readonly set = (values: Partial<Values>) => {
    for (const key of keysOf(values)) this.#controller(key).value = values[key]
  }

  readonly doubt = () => {
    for (const key of keysOf(this.readChanges())) this.#stored = { ...this.#stored, [key]: unknown }
    this.notifyListeners()
  }

  readonly settle = (values = this.#values) => {
    this.#stored = values
    this.notifyListeners()
  }

  #controller(key: keyof Values) {
    const known = this.#controllers.get(key)
    if (known) return known
    const controller = new ValueController<unknown>(this.#values[key])
    controller.subscribe(() => {
      const { value, mistake } = controller
      if (Object.is(value, this.#values[key]) && !mistake) return
      this.#values = { ...this.#values, [key]: value }
      this.isTouched = true
      this.notifyListeners()
    })
    this.#controllers.set(key, controller)
    return controller
  }
}

export const keysOf = <T extends object>(values: Partial<T>) => Object.keys(values) as (keyof T)[]
