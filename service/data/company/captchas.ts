import { collection } from '../../base/memory'
import { Refusal } from '../../base/refusal'

/** Codes sent by text message, by event and mobile number, such as "register 13900000000". */
export const captchas = collection(() => new Map<string, string>())

/** Each code serves once. */
export function checkCaptcha(event: string, mobile: string, code: string) {
  const key = `${event} ${mobile}`
  if (!code || captchas().get(key) !== code) throw new Refusal('验证码错误或已失效')
  captchas().delete(key)
}
