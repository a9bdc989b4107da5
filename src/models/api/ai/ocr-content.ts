import { integer, named, record, text } from '#/base/records/record'
import { day } from '#/base/records/record-kinds'
import { areaMembers } from '#/models/api/baseinfo/districts-content'

export const OcrRequestContent = record({
  type: text,
  imageType: named('imagetype', text),
  imageUrl: named('imageurl', text),
})

export const IDCardFrontOcrResponseContent = record({
  cardId: named('cardid', text),
  name: text,
  birthday: named('birth', day),
  nationalityCode: named('nationcode', integer),
  nationalityName: named('nation', text),
  genderCode: named('sexcode', integer),
  genderName: named('sex', text),
  address: text,
  ...areaMembers,
})
