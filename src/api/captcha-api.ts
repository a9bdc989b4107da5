import { record, text } from '#/base/records/record'
import { endpoint, NoContent } from './client/endpoint'

const SmsRequestContent = record({ mobile: text, event: text })

const sendSms = endpoint('sms/send', SmsRequestContent, NoContent, { token: false })

/** Asks for the verification codes that come by text message. */
export const captchaApi = {
  sendRegisterSms: (mobile?: string) => sendSms({ mobile, event: 'register' }),
  sendResetPwdSms: (mobile?: string) => sendSms({ mobile, event: 'resetpwd' }),
}
