import { integer, list, named, record, text, type ValueOf } from '#/base/records/record'
import { cents } from '#/base/records/record-kinds'
import { jobMembers } from './jobs-content'

export const DetailsRequestContent = record({ code: named('employcode', text) })

export const DetailsResponseContent = record({
  ...jobMembers,
  /** The parts of a package. */
  subJobs: named(
    'servicelist',
    list(
      record({
        code: named('employcode', text),
        name: named('employname', text),
        unitId: named('unit', integer),
        quantity: named('employnum', integer),
        price: named('unitprice', cents),
      }),
    ),
  ),
})
export type DetailsResponseContent = ValueOf<typeof DetailsResponseContent>
