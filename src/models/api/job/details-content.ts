import { integer, list, record, text, type ValueOf } from '#/base/records/record'
import { cents } from '#/base/records/record-kinds'
import { jobMembers } from './jobs-content'

export const DetailsRequestContent = record({ employcode: text })

export const DetailsResponseContent = record({
  ...jobMembers,
  /** The parts of a package. */
  servicelist: list(
    record({
      employcode: text,
      employname: text,
      unit: integer,
      employnum: integer,
      unitprice: cents,
    }),
  ),
})
export type DetailsResponseContent = ValueOf<typeof DetailsResponseContent>
