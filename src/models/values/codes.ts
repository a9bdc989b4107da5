interface Coded {
  readonly code?: number | string
}

/**
 * Whether two values mean the same. Those of the company's reference lists are made anew with each
 * answer, so they are equal by code; what has no code yet is equal only to itself.
 */
export function same<T extends Coded>(a: T | undefined, b: T | undefined) {
  return a === b || (a?.code !== undefined && a.code !== '' && a.code === b?.code)
}

/** Stands for a name until its list is here, and is as wide as most, so that little moves then. */
const blank = '\u3000'.repeat(4)

/**
 * The value of a reference list that a record names by its code. As long as the list is not here, one
 * without a name to read.
 */
export function withCode<T extends Coded>(
  values: readonly T[] | undefined,
  code: T['code'] | undefined,
) {
  if (code === undefined) return undefined
  if (!values) return { code, name: blank } as unknown as T
  return values.find(value => value.code === code)
}

/** Those that it names by their codes, in the order of the codes. Unknown ones are left out. */
export function withCodes<T extends Coded>(
  values: readonly T[] | undefined,
  codes: readonly T['code'][] = [],
) {
  return codes.flatMap(code => withCode(values, code) ?? [])
}

/**
 * The same for a form, which sends them back: one that the list lacks, since it is new or no longer
 * offered, goes by its code.
 */
export const keepCodes = <T extends Coded>(
  values: readonly T[],
  codes: readonly T['code'][] = [],
) => codes.map(code => withCode(values, code) ?? ({ code, name: String(code) } as unknown as T))

/** Those in the order of the list. */
export function filterByCodes<T extends Coded>(
  values: readonly T[],
  codes: readonly T['code'][] = [],
) {
  return values.filter(value => codes.includes(value.code))
}

/** What was only typed in so far has none, and is left out. */
export function codesOf<Code>(values: readonly { readonly code?: Code }[] = []) {
  return values.flatMap(({ code }) => (code === undefined ? [] : [code]))
}
