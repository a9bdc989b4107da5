import { record, text } from '#/base/records/record'
import { accountNumber } from '#/base/records/record-kinds'
import { answerWithin, NoContent, question } from './client/endpoint'

const SmsRequestContent = record({ mobile: accountNumber, event: text })

const sendSms = question('sms/send', SmsRequestContent, NoContent, {
  token: false,
  answerWithin,
})

/** Asks for the verification codes that come by text message. */
export const captchaApi = {
  sendRegisterSms: (mobile?: string) => sendSms({ mobile, event: 'register' }),
  sendResetPwdSms: (mobile?: string) => sendSms({ mobile, event: 'resetpwd' }),
}
