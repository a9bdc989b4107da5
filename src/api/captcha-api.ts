import { record, text } from '#/base/records/record'
import { accountNumber } from '#/base/records/record-kinds'
import { NoContent, slowQuestion } from './client/endpoint'

const SmsRequestContent = record({ mobile: accountNumber, event: text })

const sendSms = slowQuestion('sms/send', SmsRequestContent, NoContent, { token: false })

/** Asks for the verification codes that come by text message. */
export const captchaApi = {
  sendRegisterSms: (mobile?: string) => sendSms({ mobile, event: 'register' }),
  sendResetPwdSms: (mobile?: string) => sendSms({ mobile, event: 'resetpwd' }),
}
