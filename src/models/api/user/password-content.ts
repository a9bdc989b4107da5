import { record, text } from '#/base/records/record'
import { accountNumber } from '#/base/records/record-kinds'

export const ResetPasswordRequestContent = record({
  mobile: accountNumber,
  newpassword: text,
  captcha: text,
})

export const ModifyPasswordRequestContent = record({ oldpassword: text, newpassword: text })
