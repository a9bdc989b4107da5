import { record, text } from '#/base/records/record'

export const ResetPasswordRequestContent = record({
  mobile: text,
  newpassword: text,
  captcha: text,
})

export const ModifyPasswordRequestContent = record({ oldpassword: text, newpassword: text })
