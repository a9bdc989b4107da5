import { integer, list, record, required, text, type ValueOf } from '#/base/records/record'

const Poster = record({
  id: integer,
  postername: text,
  thumburl: text,
  /** The background in its full size. */
  url: text,
})
export type Poster = ValueOf<typeof Poster>

export const PosterListResponseContent = record({ total: integer, list: required(list(Poster)) })
