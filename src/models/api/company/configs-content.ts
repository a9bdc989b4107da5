import { flag, integer, orNull, record, text, type ValueOf } from '#/base/records/record'

/** Read and written alike, but the pictures come as whole addresses and go as paths. */
export const ConfigsContent = record({
  logoimg: text,
  appstartimg: text,
  ordermodel: flag,
  ordermodelname: orNull(text),
  auntiemodel: flag,
  auntiemodelname: orNull(text),
  apptpl: integer,
  /** Stands at the bottom of the aunties' resumes. */
  auntietips: orNull(text),
})
export type ConfigsContent = ValueOf<typeof ConfigsContent>
