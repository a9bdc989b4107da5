const separator = '、'

export const phrases =
  '性格温柔 性格开朗 人品好 脾气好 形象好 好沟通 干净利索 普通话好 素质高 喜欢小孩 有耐心 有爱心 爱干净 老实 勤快 踏实 长期稳定 不计较'.split(
    ' ',
  )

export const hasPhrase = (text: string, phrase: string) => text.split(separator).includes(phrase)

/** Appends the phrase, or takes it out where it stands by itself. */
export function togglePhrase(text: string, phrase: string) {
  if (!text.trim()) return text + phrase
  const parts = text.split(separator)
  const place = parts.indexOf(phrase)
  if (place < 0) parts.push(phrase)
  else parts.splice(place, 1)
  return parts.join(separator)
}
