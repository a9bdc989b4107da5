/** What the service sends as a code and the screens show as a text. */
export interface Basic {
  readonly code: number
  readonly name: string
}

type Entry = readonly [code: number | string, name: string, member?: string]

interface Value<Code, Name> {
  readonly code: Code
  readonly name: Name
}

/**
 * The values of one kind: code, text and, for those that the app asks for by name, that name.
 *
 *     export const Gender = valueClass([[2, '女', 'female'], [1, '男', 'male']])
 *     export type Gender = (typeof Gender.values)[number]
 *
 * Each value exists once, so `===` works. Codes and texts are part of the type, which keeps the
 * kinds apart.
 */
/* @__NO_SIDE_EFFECTS__ */
export function valueClass<const E extends Entry>(entries: readonly E[]) {
  type Member = Value<E[0], E[1]>
  const values: readonly Member[] = entries.map(([code, name]) => ({ code, name }))
  const members = Object.fromEntries(
    entries.flatMap(([, , member], index) => (member ? [[member, values[index]]] : [])),
  )
  return {
    ...(members as { readonly [M in E as M[2] & string]: Member }),
    values,
    parse: (code: number | string | undefined) => values.find(value => value.code === code),
  }
}

/**
 * Whether two values mean the same. Those of the company's reference lists are made anew with each
 * answer, so they are equal by code; what has no code yet is equal only to itself.
 */
export function same<T extends { readonly code?: number | string }>(
  a: T | undefined,
  b: T | undefined,
) {
  return a === b || (a?.code !== undefined && a.code !== '' && a.code === b?.code)
}

/** The value of a reference list that a record names by its code. */
export function withCode<T extends Coded>(values: readonly T[], code: T['code'] | undefined) {
  return code === undefined ? undefined : values.find(value => value.code === code)
}

/** Those that it names by their codes, in the order of the list. */
export function withCodes<T extends Coded>(values: readonly T[], codes: readonly T['code'][] = []) {
  return values.filter(value => codes.includes(value.code))
}

export function codesOf<Code>(values: readonly { readonly code?: Code }[] = []) {
  return values.flatMap(({ code }) => (code === undefined ? [] : [code]))
}

type Coded = { readonly code?: number | string }
