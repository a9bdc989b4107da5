/*
 * Describes two ways to a new password: a reset sends the mobile number and a captcha, a change
 * the old password.
 */
import { named, record, text } from '#/base/records/record'
import { accountNumber } from '#/base/records/record-kinds'

export const ResetPasswordRequestContent = record({
  mobile: accountNumber,
  newPassword: named('newpassword', text),
  captcha: text,
})

export const ModifyPasswordRequestContent = record({
  oldPassword: named('oldpassword', text),
  newPassword: named('newpassword', text),
})
