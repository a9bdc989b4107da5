import {
  flag,
  integer,
  type Kind,
  list,
  named,
  real,
  record,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { cents, coded, looseInteger, minutes } from '#/base/records/record-kinds'
import { placeMembers } from '#/models/api/place-members'

/** Who opens the door, and where. */
export const contactMembers = {
  contactName: named('contactname', text),
  contactMobile: named('contactmobile', text),
  address: text,
}

/** The same, with all that a form knows of the place. */
export const contactPlaceMembers = { ...placeMembers, ...contactMembers }

const worker = { unicode: named('workerunicode', text), leader: flag }

/** A worker as every request names one. The commission goes out in yuan. */
const WorkerEntry = record({ ...worker, commission: named('workercommission', real) })
export type WorkerEntry = ValueOf<typeof WorkerEntry>

export const workerEntries = named('workerlist', list(WorkerEntry))

/** A worker as every answer names one. The commission comes back in cents. */
export const workerMembers = { ...worker, commission: named('workercommission', cents) }

/** How long a visit takes. Despite its key it is no time of day but minutes, and 0 for unknown. */
export const visitHours: Kind<number> = named('serviceendtime', {
  ...minutes,
  read: (json: unknown) => ((integer.read(json) ?? 0) > 0 ? minutes.read(json) : undefined),
})

/** How many there are of each status. An unknown one counts for the given one. */
export function statusTotal<Status extends { code: number }>(
  statuses: { parse(code?: number): Status | undefined },
  unknown: Status,
) {
  const status = withDefault(coded(statuses, looseInteger), unknown)
  return list(record({ status: named('key', status), count: named('doc_count', integer) }))
}
