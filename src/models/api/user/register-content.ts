import { integer, record, text } from '#/base/record'
import { numericText } from '#/base/record-kinds'

export const RegisterRequestContent = record({
  companyname: text,
  bossname: text,
  mobile: text,
  password: text,
  captcha: text,
  recommend: text,
  sourcefrom: integer,
  provinceid: integer,
  cityid: integer,
  areaid: integer,
  address: text,
  geolng: numericText,
  geolat: numericText,
})
