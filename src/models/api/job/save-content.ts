import { flag, integer, list, real, record, text, type ValueOf } from '#/base/records/record'
import { minutes } from '#/base/records/record-kinds'

/** What is left out stays as it is. */
export const SaveRequestContent = record({
  employcode: text,
  employname: text,
  status: flag,
  type: integer,
  imgurl: text,
  comment: text,
  unit: integer,
  usemin: minutes,
  minnum: integer,
  unitprice: real,
  servicelist: list(record({ employcode: text, employnum: integer })),
})
export type SaveRequestContent = ValueOf<typeof SaveRequestContent>

export const SaveResponseContent = record({ employcode: text })
