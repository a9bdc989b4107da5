import { record, text } from '#/base/records/record'
import { NoContent, save } from './client/endpoint'

const SmsRequestContent = record({ mobile: text, event: text })

const sendSms = save('sms/send', SmsRequestContent, NoContent, [], { token: false })

/** Asks for the verification codes that come by text message. */
export const captchaApi = {
  sendRegisterSms: (mobile?: string) => sendSms({ mobile, event: 'register' }),
  sendResetPwdSms: (mobile?: string) => sendSms({ mobile, event: 'resetpwd' }),
}
