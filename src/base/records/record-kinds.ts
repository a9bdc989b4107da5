import { format, formatYMD, fromTimestamp, toTimestamp, tryParse } from '#/base/dates/dates'
import { floorExactly, roundHalfAway, withFraction } from '#/base/numbers'
import { parseDecimal, parseWhole } from '#/base/parse-number'
import { plainNumber } from '#/base/texts'
import { integer, type Kind, named, record, text } from './record'

/** A date-time as whole seconds since the epoch; 0 or less is no date. */
export const seconds: Kind<Date> = {
  read: json => fromTimestamp(integer.read(json)),
  write: toTimestamp,
}

/** A date as "yyyy-MM-dd"; whatever is no date reads as none. */
export const day: Kind<Date> = {
  read: json => tryParse(textOrNone(json)),
  write: formatYMD,
}

/** A date-time as "yyyy-MM-dd HH:mm:ss"; whatever is no date reads as none. */
export const dateTime: Kind<Date> = {
  read: day.read,
  write: value => format(value),
}

/** A number that may also come as text. Anything else reads as none. */
export const looseReal: Kind<number> = {
  read: parseNumber,
  write: value => value,
}

/** A whole number that may also come as text. Anything else reads as none. */
export const looseInteger: Kind<number> = {
  read(json) {
    const number = parseNumber(json)
    return Number.isInteger(number) ? number : undefined
  },
  write: value => value,
}

/** A number that is sent as text. */
export const numericText: Kind<number> = {
  read: parseNumber,
  write: withFraction,
}

/** Yuan here, cents there. */
export const cents: Kind<number> = {
  read: json => divided(parseNumber(json), 100),
  write: value => roundHalfAway(value * 100),
}

/** Hours here, whole minutes there. */
export const minutes: Kind<number> = {
  read: json => divided(parseNumber(json), 60),
  write: value => floorExactly(value * 60),
}

/** The phone number of an account. The service takes one that is written otherwise for another. */
export const accountNumber: Kind<string> = { read: text.read, write: plainNumber }

/** Codes joined by ",". What is no text reads as none; an empty list is not sent. */
export const codes: Kind<string[]> = {
  read: json =>
    textOrNone(json)
      ?.split(',')
      .map(code => code.trim())
      .filter(Boolean),
  write: value => value.map(code => code.trim()).join(',') || undefined,
}

/** Whole numbers joined by ",". What is no text reads as none; an empty list is not sent. */
export const ids: Kind<number[]> = {
  read: json => codes.read(json)?.flatMap(id => parseWhole(id) ?? []),
  write: value => value.join(',') || undefined,
}

/** A value of a class with fixed members, as its code; an unknown code reads as none. */
export function coded<T extends { code?: number }>(
  valueClass: { parse(code?: number): T | undefined },
  code: Kind<number> = integer,
): Kind<T> {
  return {
    read: json => valueClass.parse(code.read(json)),
    write: value => value.code,
  }
}

/** A value that lies alone in an object, under this key. */
export function under<T>(key: string, kind: Kind<T>): Kind<T> {
  const box = record({ value: named(key, kind) })
  return {
    read: json => box.read(json)?.value,
    write: value => box.write({ value }),
  }
}

function parseNumber(json: unknown) {
  return typeof json === 'number' ? json : parseDecimal(textOrNone(json))
}

function textOrNone(json: unknown) {
  return typeof json === 'string' ? json : undefined
}

function divided(number: number | undefined, divisor: number) {
  return number === undefined ? undefined : number / divisor
}
