/*
 * Describes the registration of a company with its owner. The members of a place are spread in, so
 * they lie beside the others, not in an object of their own.
 */
import { integer, named, record, text } from '#/base/records/record'
import { accountNumber } from '#/base/records/record-kinds'
import { placeMembers } from '#/models/api/place-members'

export const RegisterRequestContent = record({
  companyName: named('companyname', text),
  ownerName: named('bossname', text),
  mobile: accountNumber,
  password: text,
  captcha: text,
  recommend: text,
  /** 0 stands for the app. */
  source: named('sourcefrom', integer),
  ...placeMembers,
})
