/** `Math.round` brings -2.5 to -2, this to -3. */
export function roundHalfAway(number: number) {
  return Math.sign(number) * Math.round(Math.abs(number))
}

/** With at most so many decimals and no zeros at the end. An absent number gives no text. */
export function toStringAsGood<N extends number | undefined>(
  number: N,
  decimals: number,
): string | (N & undefined) {
  if (number === undefined) return number as N & undefined
  const scale = 10 ** decimals
  return String(roundHalfAway(number * scale) / scale)
}

/** The same with two decimals, rounded down. */
export function toStringAsFloorGood<N extends number | undefined>(
  number: N,
): string | (N & undefined) {
  if (number === undefined) return number as N & undefined
  return String(floorExactly(number * 100) / 100)
}

/** A number or a date itself, or the bound that it lies beyond. */
export function normalize<T extends { valueOf(): number }>(value: T, min?: T, max?: T): T {
  if (min !== undefined && value < min) return min
  if (max !== undefined && value > max) return max
  return value
}

/** From one number up to another, both included. */
export function range(from: number, to: number, step = 1) {
  return Array.from({ length: (to - from) / step + 1 }, (_, index) => from + index * step)
}

/** "2.0" and "2.25": never without a decimal. */
export const withFraction = (number: number) =>
  Number.isInteger(number) ? number.toFixed(1) : String(number)

/** Rounds a product down by its decimal value: 19.99 × 100 is 1998.9999999999998 to the machine. */
export const floorExactly = (number: number) => Math.floor(Number(number.toPrecision(15)))
