/*
 * Reads the posters on offer, each with a small and a full-size picture. The list itself must be
 * there, while the total may be missing.
 */
import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'

const Poster = record({
  id: integer,
  name: named('postername', text),
  thumbUrl: named('thumburl', text),
  /** The background in its full size. */
  url: text,
})
export type Poster = ValueOf<typeof Poster>

export const PosterListResponseContent = record({ total: integer, list: required(list(Poster)) })
