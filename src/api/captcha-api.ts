import { record, text } from '#/base/record'
import { endpoint, NoContent } from './endpoint'

const SmsRequestContent = record({ mobile: text, event: text })

const sendSms = endpoint('sms/send', SmsRequestContent, NoContent, { token: false })

/** Asks for the verification codes that come by text message. */
export const captchaApi = {
  sendRegisterSms: (mobile?: string) => sendSms({ mobile, event: 'register' }),
  sendResetPwdSms: (mobile?: string) => sendSms({ mobile, event: 'resetpwd' }),
}
