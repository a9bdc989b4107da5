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
