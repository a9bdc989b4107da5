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

const grouped = /^[-+]?\d{1,3}([, ]\d{3})+(\.\d*)?$/
const unit = /^¥\s*|\s*(元|块|天|次|个|人|岁|个?小时|平米|平方米|m2)(\/\p{Script=Han}+)?$/gu

/** The number that somebody has typed, with a Chinese keyboard or out of habit: "￥１，５００。５". */
export function parseTyped(text: string): number | undefined {
  const plain = text.normalize('NFKC').trim().replace(unit, '').replace('。', '.')
  return parseDecimal(grouped.test(plain) ? plain.replace(/[, ]/g, '') : plain)
}

/** The same for whole numbers: "1500.00" is one, "1920.5" is not. */
export function parseTypedWhole(text: string): number | undefined {
  const number = parseTyped(text)
  return Number.isSafeInteger(number) ? number : undefined
}
