import { parseTypedWhole } from '#/base/parse-number'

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
    text.trim() === '面议' ? { min: 0, max: unlimited } : parseRange(text),

  formatter({ min = 0, max = unlimited }: SalaryRange) {
    if (min <= 0) return max && max !== unlimited ? `${max}以内` : '面议'
    if (max === min) return `${min}`
    return max === unlimited ? `${min}以上` : `${min}-${max}`
  },
}

/** What to tell somebody whose numbers are no range: "6千" must not be taken for 6, nor for none. */
export function rangeMistake(text: string) {
  const isMistaken = /\p{Nd}/u.test(text) && !parseRange(text)
  return isMistaken ? `无法识别“${text}”, 请输入数字或范围` : undefined
}

/** Reads "25-35岁", "5000左右", "8000以上" and "50岁以内", also as a Chinese keyboard writes them. */
function parseRange(text: string): Range | undefined {
  const plain = text
    .normalize('NFKC')
    .replace(/\s/g, '')
    .replace(/[~至到—–]+/, '-')
  const [, numbers = plain, bound] = /^(.*?)-?(左右|以上|以内)$/.exec(plain) ?? []
  const parts = numbers.split('-')
  const ends = parts.flatMap(part => parseTypedWhole(part) ?? [])
  const [min = 0, max = min] = ends
  if (ends.length < parts.length || ends.length > 2) return undefined
  if (bound === '以上') return { min, max: unlimited }
  return bound === '以内' ? { min: 0, max: min } : { min, max }
}
