const decimal = /^[-+]?(\d+\.?\d*|\.\d+)(e[-+]?\d+)?$/i
const whole = /^[-+]?\d+$/

/** The number that a text writes in decimal notation; `Number` alone takes "" for 0 and reads "0x1f". */
export function parseDecimal(text: string | undefined): number | undefined {
  return parse(text, decimal)
}

/** The same for whole numbers, as far as they can be held exactly. */
export function parseWhole(text: string | undefined): number | undefined {
  const number = parse(text, whole)
  return Number.isSafeInteger(number) ? number : undefined
}

function parse(text: string | undefined, pattern: RegExp) {
  const trimmed = text?.trim() ?? ''
  const number = pattern.test(trimmed) ? Number(trimmed) : Number.NaN
  return Number.isFinite(number) ? number : undefined
}
