import { isAndroid } from '#/platform/platform'

/** Opens a text message with this text. All of it is escaped: a bare "#" or "&" would end it. */
export function smsLink(text = '') {
  return `sms:${isAndroid ? '?' : '&'}body=${encodeURIComponent(text)}`
}
