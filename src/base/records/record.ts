/** How a value travels in JSON. An absent value is `undefined` here and no key there. */
export interface Kind<T> {
  /** Gets what stands under the key, never null. Fails with a `FormatError` on another JSON type. */
  read(json: unknown): T | undefined
  /** `undefined` leaves the key out. */
  write(value: T): unknown
  /** The JSON key, where it is not the name of the member. */
  key?: string
  /** Gives the value of a key that is missing or holds none. */
  absent?: () => T
  /** Writes null where other members are left out. */
  writesNull?: boolean
}

/** A member that its record always has. */
type Present<T> = Kind<T> & { absent: () => T }

/** What a record or another kind holds: `type LoginRequestContent = ValueOf<typeof LoginRequestContent>`. */
export type ValueOf<K> = K extends Kind<infer T> ? T : never

// biome-ignore lint/suspicious/noExplicitAny: a record holds members of all kinds
type Members = Record<string, Kind<any>>

type PresentKey<M> = { [K in keyof M]: M[K] extends { absent: unknown } ? K : never }[keyof M]

type Merged<T> = { [K in keyof T]: T[K] }

type RecordValue<M extends Members> = Merged<
  { -readonly [K in keyof M]?: ValueOf<M[K]> } & { [K in PresentKey<M>]: ValueOf<M[K]> }
>

/** The service sent something else than agreed. */
export class FormatError extends Error {
  override readonly name = 'FormatError'

  /** From the outside in: the endpoint, then the keys and places that lead to the value. */
  readonly #place: (string | number)[] = []

  constructor(
    readonly expected: string,
    readonly json: unknown,
  ) {
    super('服务返回的数据有误')
  }

  /** Passes on what `read` gives; where that fails on the format, notes in which part it was. */
  static within<T>(part: string | number, read: () => T): T {
    try {
      return read()
    } catch (error) {
      if (error instanceof FormatError) error.#place.unshift(part)
      throw error
    }
  }

  /** For developers. The value itself may be a secret, so only its type is told. */
  override toString() {
    const found = this.json == null ? '空' : Array.isArray(this.json) ? 'array' : typeof this.json
    return `${this.message}: ${this.#place.join(' > ')} 应为${this.expected}, 实为 ${found}`
  }
}

/**
 * A JSON object with one line for each key: reads strictly, writes no nulls, infers the type.
 *
 *     export const LoginRequestContent = record({ username: text, password: text })
 *     export type LoginRequestContent = ValueOf<typeof LoginRequestContent>
 */
export function record<M extends Members>(members: M): Kind<RecordValue<M>> {
  const entries = Object.entries(members).map(([name, kind]) => ({
    name,
    kind,
    key: kind.key ?? name,
  }))
  return {
    read(json) {
      if (!isObject(json)) throw new FormatError('对象', json)
      const value: Record<string, unknown> = {}
      for (const { name, kind, key } of entries) {
        const member = json[key]
        const read = FormatError.within(
          key,
          () => (member == null ? undefined : kind.read(member)) ?? kind.absent?.(),
        )
        if (read !== undefined) value[name] = read
      }
      return value as RecordValue<M>
    },
    write(value: Record<string, unknown>) {
      const json: Record<string, unknown> = {}
      for (const { name, kind, key } of entries) {
        const member = value[name]
        const written = member == null ? undefined : kind.write(member)
        if (written !== undefined || kind.writesNull) json[key] = written ?? null
      }
      return json
    },
  }
}

/** A member whose JSON key has another name. */
export function named<K extends Members[string]>(key: string, kind: K): K {
  return { ...kind, key }
}

/** A member without which a request does not compile and an answer is refused: identifiers. */
export function required<T>(kind: Kind<T>): Present<T> {
  return {
    ...kind,
    absent() {
      throw new FormatError('必有的值', undefined)
    },
  }
}

/** A member of an answer that reads as this value when it is missing. */
export function withDefault<T>(kind: Kind<T>, value: NoInfer<T>): Present<T> {
  return { ...kind, absent: () => value }
}

/** A member of a request whose key is always sent, with null for no value. */
export function orNull<T>(kind: Kind<T>): Kind<T> {
  return { ...kind, writesNull: true }
}

/** An array of items; null entries are dropped. */
export function list<T>(item: Kind<T>): Kind<T[]> {
  return {
    read(json) {
      if (!Array.isArray(json)) throw new FormatError('列表', json)
      return json.flatMap((entry, place) => {
        const value = entry == null ? undefined : FormatError.within(place, () => item.read(entry))
        return value === undefined ? [] : [value]
      })
    },
    write: values => values.map(value => item.write(value)),
  }
}

/** An object used as a map from text to values of one kind. */
export function mapOf<T>(item: Kind<T>): Kind<Record<string, T>> {
  const convert = (json: object, convertItem: (value: never) => unknown) =>
    Object.fromEntries(
      Object.entries(json).flatMap(([key, value]) =>
        value == null ? [] : [[key, convertItem(value as never)]],
      ),
    )
  return {
    read(json) {
      if (!isObject(json)) throw new FormatError('对象', json)
      return convert(json, item.read) as Record<string, T>
    },
    write: values => convert(values, item.write),
  }
}

function isObject(json: unknown): json is Record<string, unknown> {
  return typeof json === 'object' && json !== null && !Array.isArray(json)
}

const strict = <T>(expected: string, test: (json: unknown) => boolean): Kind<T> => ({
  read(json) {
    if (!test(json)) throw new FormatError(expected, json)
    return json as T
  },
  write: value => value,
})

export const text = strict<string>('文本', json => typeof json === 'string')
export const integer = strict<number>('整数', Number.isInteger)
export const real = strict<number>('数字', json => typeof json === 'number')
/** A JSON true or false. The service sends its truth values as `flag`. */
export const truth = strict<boolean>('真值', json => typeof json === 'boolean')

/** 1 or 0; any other whole number also reads as true. */
export const flag: Kind<boolean> = {
  read: json => integer.read(json) !== 0,
  write: value => (value ? 1 : 0),
}
