import { list, named, record, text, type ValueOf } from '#/base/records/record'

/** Where a job's icon is stored, and the address that shows it. */
const Icon = record({ url: text, thumbUrl: named('urlshow', text) })
export type Icon = ValueOf<typeof Icon>

export const IconsResponseContent = record({ list: list(Icon) })
