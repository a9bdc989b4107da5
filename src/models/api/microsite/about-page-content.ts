import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'

export const AboutPageContent = record({ bannerImage: named('banner_image', text) })

export const blockTypes = { contact: 0, carousel: 1, grid: 2 }

const Block = record({ id: required(integer), type: integer, title: text })
export type Block = ValueOf<typeof Block>

export const AboutPageBlockListResponseContent = record({ list: required(list(Block)) })

/** Without an `id` it is a new one. */
export const SaveAboutPageBlockRequestContent = record({ id: integer, type: integer, title: text })

export const blockItemTypes = { picture: 0, text: 2 }

/** `data` is the picture's path or address, or the text. */
const BlockItem = record({ id: required(integer), type: integer, data: text })
export type BlockItem = ValueOf<typeof BlockItem>

export const AboutPageBlockItemListRequestContent = record({ blockId: required(integer) })

export const AboutPageBlockItemListResponseContent = record({ list: required(list(BlockItem)) })

export const SaveAboutPageBlockItemRequestContent = record({
  id: integer,
  blockId: required(integer),
  type: integer,
  /** Without it a picture stays as it is stored. */
  data: text,
})
