/*
 * Issues codes by mobile number and event. Registering requires a number not yet in use, resetting
 * a password a known one.
 */
import { Refusal } from '../../base/refusal'
import { captchas } from '../../data/company/captchas'
import { users } from '../../data/company/staff'
import type { Caller, Endpoints } from '../../endpoint'

export const openEndpoints: Endpoints<Caller> = {
  'sms/send': ({ mobile, event }: { mobile: string; event: string }) => {
    if (!/^1\d{10}$/.test(mobile)) throw new Refusal('请输入正确的手机号码')
    const known = users().some(user => user.mobile === mobile)
    if (event === 'register' && known) throw new Refusal('该手机号码已注册')
    if (event === 'resetpwd' && !known) throw new Refusal('该手机号码尚未注册')
    // Ranges from 100000 to 999999, so it has six digits without padding.
    const code = String(Math.floor(100000 + Math.random() * 900000))
    // A repeated request for the same event replaces the earlier code.
    captchas().set(`${event} ${mobile}`, code)
    console.info(`短信验证码 ${code} (${event} ${mobile})`)
    return {}
  },
}
