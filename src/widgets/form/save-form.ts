import { useLayoutEffect, useState } from 'react'
import { UnsureError } from '#/api/client/api-exceptions'
import { type Sending, sendings } from '#/api/client/sendings'
import { showToast, type Toast } from '#/common/navigation/toast'
import type { Media } from '#/common/uploads/media'
import { uploadedAs } from '#/common/uploads/upload-checks'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { type Form, isEmptyValue, keysOf } from './use-form'

/** What is wrong, if anything. */
type Complaint = string | false | undefined

/** By row: the toast for when it is empty, or a check of its own that gives the toast. */
export type Checks<Values> = {
  readonly [K in keyof Values]?:
    | string
    | ((value: Values[K] | undefined, values: Partial<Values>) => Complaint)
}

/** The rows that must not be empty are known to be filled. */
type Checked<Values, C> = Partial<Values> & {
  [K in keyof Values & keyof C as C[K] extends string ? K : never]-?: Exclude<Values[K], undefined>
}

interface CheckOptions {
  /** Where the toast of a failed check stands, if not in the middle. */
  checksGravity?: Toast['gravity']
  /** Names all that is wrong at once, a line each. */
  tellsAll?: boolean
}

/** A row that the form does not have is refused: nobody would ever see its toast. */
export type ChecksOf<Values, C> = { [K in Exclude<keyof C, keyof Values>]?: never }

export interface SaveOptions<Values, C, Answer> extends CheckOptions {
  /**
   * Run in the order in which they are written; the first that fails stops the save. A row that must
   * not be empty by them has the red mark.
   */
  checks?: C & Checks<Values>
  /** Comes between the checks and the overlay, for a question. Only true lets the save go on. */
  beforeSave?: (values: Checked<Values, C>) => Promise<boolean | undefined>
  savingText?: string
  /** Shows that the save runs, in place of the overlay with that text. */
  whileSaving?: <T>(call: Promise<T>) => Promise<T | undefined>
  save: (values: Checked<Values, C>) => Promise<Answer>
  savedText?: string
  onSaved?: (answer: Answer, values: Checked<Values, C>) => void
}

/** The rows of the forms that are being saved, so that two taps save once. */
const saving = new WeakSet<object>()

/** Whether a save is under way: what is written into the rows now would be sent unseen. */
export const isBeingSaved = (rows: object) => saving.has(rows)

/** The last save of a form, if it may have been carried out: also a corrected one could come on top. */
const unsure = new WeakMap<object, Sending>()

const fillings = new WeakMap<object, Promise<unknown>>()

/** For what fills rows by itself, such as the birthplace for a card's number: a save waits for it. */
export function fillLater(rows: object, filling: Promise<unknown>) {
  fillings.set(rows, Promise.allSettled([fillings.get(rows), filling]))
}

/** Gives the function that saves a form, for a screen that is no `FormScreen`. */
export function useSave<Values, C extends ChecksOf<Values, C>, Answer>(
  form: Form<Values>,
  options: SaveOptions<Values, C, Answer>,
) {
  const mark = () => form.require(requiredRows(form.read(), options.checks))
  // The rows are drawn after this, and once more only where their marks have changed.
  useState(mark)
  useLayoutEffect(mark)
  return () => saveForm(form, options)
}

function requiredRows<Values>(values: Partial<Values>, checks: Checks<Values> = {}) {
  return keysOf(checks).filter(key => complaintAbout(checks, key, { ...values, [key]: undefined }))
}

/** Checks, saves under an overlay, and says whether it did. After a failure all input is still there. */
async function saveForm<Values, C extends ChecksOf<Values, C>, Answer>(
  form: Form<Values>,
  options: SaveOptions<Values, C, Answer>,
): Promise<boolean> {
  const { checks, beforeSave, savingText = '正在保存...', save, savedText, onSaved } = options
  const { whileSaving = call => runWithOverlay(savingText, call) } = options
  const read = () => form.read() as Checked<Values, C>

  async function send() {
    await fillings.get(form.rows)
    await form.catchUp()
    // With what was looked up, or colleagues have changed, it may no longer be right.
    if (!checkForm(form, checks, options)) return undefined
    const values = read()
    return { values, answer: await save(values) }
  }

  if (saving.has(form.rows) || !checkForm(form, checks, options)) return false
  saving.add(form.rows)
  try {
    const step = async () => !beforeSave || beforeSave(read())
    if (!(await sendings.mayRepeat(unsure.get(form.rows), step))) return false
    unsure.delete(form.rows)
    const call = send()
    call.catch(error => {
      if (!(error instanceof UnsureError)) return
      unsure.set(form.rows, error.sending)
      form.doubt()
    })
    const saved = await whileSaving(call)
    if (!saved) return false
    form.settle(saved.values)
    if (savedText) showToast(savedText)
    onSaved?.(saved.answer, saved.values)
    return true
  } finally {
    saving.delete(form.rows)
  }
}

/** Shows the toast of the first check that fails, or of all. True when none does. */
export function checkForm<Values>(
  form: Form<Values>,
  checks: Checks<Values> = {},
  { checksGravity: gravity, tellsAll }: CheckOptions = {},
) {
  leaveField()
  const values = form.read()
  const mistakes = form.mistakes()
  const keys = new Set([...keysOf(checks), ...keysOf(mistakes), ...keysOf(values)])
  const complaints = [...keys].flatMap(
    key => mistakes[key] || complaintAbout(checks, key, values) || [],
  )
  const [first] = complaints
  if (first) showToast(tellsAll ? complaints.join('\n') : first, { gravity })
  return !first
}

/** A row writes its value anew when it is left: what it shows then is what counts. */
function leaveField() {
  const field = document.activeElement
  if (field instanceof HTMLElement && field.matches('input, textarea')) field.blur()
}

function complaintAbout<Values>(
  checks: Checks<Values>,
  key: keyof Values,
  values: Partial<Values>,
): Complaint {
  const check: Checks<Values>[keyof Values] = checks[key]
  const value = values[key]
  if (typeof check === 'function') return check(value, values)
  return (isEmptyValue(value) && check) || unfinished(value)
}

const checkUpload = uploadedAs('照片或视频')

/** Of a picture, or of several, that have no check of their own. */
const unfinished = (value: unknown) =>
  [value]
    .flat()
    .map(item => checkUpload(item as Media))
    .find(Boolean)
