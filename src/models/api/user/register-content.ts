import { integer, record, text } from '#/base/records/record'
import { accountNumber } from '#/base/records/record-kinds'
import { placeMembers } from '#/models/api/place-members'

export const RegisterRequestContent = record({
  companyname: text,
  bossname: text,
  mobile: accountNumber,
  password: text,
  captcha: text,
  recommend: text,
  sourcefrom: integer,
  ...placeMembers,
})
