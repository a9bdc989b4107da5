/** As `max` it means that there is no upper limit. */
export const unlimited = 99_999_999

interface Range {
  readonly min?: number
  readonly max?: number
}

/** In years. */
export type AgeRange = Range

/** In yuan a month. */
export type SalaryRange = Range

const anyAge: AgeRange = { min: 0, max: unlimited }

export const AgeRange = {
  /** Text that names no age stands for any. */
  parse: (text: string): AgeRange => parseRange(text) ?? anyAge,

  /** Any age has no text. */
  formatter({ min = 0, max }: AgeRange) {
    if (min <= 0) return max && max !== unlimited ? `${max}以内` : undefined
    if (max === undefined) return `${min}岁以内`
    if (max === min) return `${min}岁`
    return max === unlimited ? `${min}岁以上` : `${min}-${max}岁`
  },
}

export const SalaryRange = {
  parse: (text: string): SalaryRange | undefined =>
    text === '面议' ? { min: 0, max: unlimited } : parseRange(text),

  formatter({ min = 0, max = unlimited }: SalaryRange) {
    if (min <= 0) return max && max !== unlimited ? `${max}以内` : '面议'
    if (max === min) return `${min}`
    return max === unlimited ? `${min}以上` : `${min}-${max}`
  },
}

/** Reads "25-35岁", "5000左右", "8000以上" and "50岁以内". */
function parseRange(text: string): Range | undefined {
  const match = /^(\d+)岁?-?(以上|以内|\d+)?/.exec(text)
  if (!match) return undefined
  const min = Number(match[1])
  if (match[2] === '以上') return { min, max: unlimited }
  if (match[2] === '以内') return { min: 0, max: min }
  return { min, max: Number(match[2] ?? min) }
}

/** With a Chinese keyboard, a range is also written "３０００～5000" or "3000 至 5000". */
export function plainRange(text: string) {
  return text
    .normalize('NFKC')
    .replace(/\s/g, '')
    .replace(/[~至到]/, '-')
}
