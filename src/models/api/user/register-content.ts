import { integer, record, text } from '#/base/records/record'
import { locationMembers } from '#/models/api/location-members'

export const RegisterRequestContent = record({
  companyname: text,
  bossname: text,
  mobile: text,
  password: text,
  captcha: text,
  recommend: text,
  sourcefrom: integer,
  ...locationMembers,
})
