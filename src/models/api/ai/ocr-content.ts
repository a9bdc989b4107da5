import { integer, record, text } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'
import { areaMembers } from '#/models/api/baseinfo/districts-content'

export const OcrRequestContent = record({ type: text, imagetype: text, imageurl: text })

export const IDCardFrontOcrResponseContent = record({
  cardid: text,
  name: text,
  birth: day,
  nationcode: integer,
  nation: text,
  sexcode: integer,
  sex: text,
  address: text,
  ...areaMembers,
})
