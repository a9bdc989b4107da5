import { list, named, record, text, type ValueOf } from '#/base/records/record'

const Advertisement = record({
  title: text,
  subtitle: text,
  /** Address of the picture. */
  imageUrl: named('img', text),
  /** Where a tap leads. */
  url: text,
})
export type Advertisement = ValueOf<typeof Advertisement>

export const AdvertisementsResponseContent = record({ list: list(Advertisement) })
