export function isWhiteSpaceOrNull(text: string | undefined) {
  return !text?.trim()
}

/**
 * The number of a phone or a card as it is found and dialled. People paste "+86 138-0000-0001", an iPhone
 * adds marks that nobody sees, and a Chinese keyboard may write "１３８".
 */
export function plainNumber(text: string) {
  const number = text.normalize('NFKC').replace(/[\s\p{Cf}]/gu, '')
  const mobile = number.replace(/[()-]/g, '').replace(/^(\+|00)86/, '')
  // The X that may end an identity card's number is often typed small.
  return isMobile(mobile) ? mobile : number.replace(/^(\d{17})x$/, '$1X')
}

/** A mobile number of mainland China. */
export function isMobile(text: string | undefined) {
  return /^1[3-9]\d{9}$/.test(text ?? '')
}

/** "138*****678". */
export function hideMobile<T extends string | undefined>(mobile: T): string | (T & undefined) {
  return mobile && mobile.slice(0, 3).padEnd(8, '*') + mobile.slice(-3).padEnd(3, '*')
}

/** What a file name ends in, with its dot. */
export function getSuffix(path: string) {
  const segments = path.split('/')
  const named = segments.findLast(segment => segment.includes('.'))
  return named ? named.slice(named.lastIndexOf('.')) : `.${segments.at(-1)}`
}

/** "王秀英(月嫂)", and the name alone where there is nothing to add, or nothing to read yet. */
export function withAside(name = '', aside?: string) {
  return isWhiteSpaceOrNull(aside) ? name : `${name}(${aside})`
}

/** The same for what stands side by side: "微信 | 月嫂". */
export function joined(separator: string, ...texts: (string | undefined)[]) {
  return texts.filter(text => !isWhiteSpaceOrNull(text)).join(separator)
}

/** As many whole characters as take no more than so many bytes. */
export const cutToBytes = (text = '', limit: number) =>
  text.slice(0, new TextEncoder().encodeInto(text, new Uint8Array(limit)).read)

/** "(*0028)": enough of a card's or a phone's number to tell people of one name apart. */
export const lastFour = (number: string | undefined) =>
  number?.trim() ? `(*${number.trim().slice(-4)})` : ''
