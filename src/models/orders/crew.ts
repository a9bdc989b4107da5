import type { WorkerEntry } from '#/models/api/order/order-members'
import type { Staff } from '#/models/company/staff'

/** Who is sent to a visit. */
export interface Crew {
  /** In the order in which they were picked. */
  readonly workers: readonly Staff[]
  readonly leader?: Staff
  /** Commissions in yuan, by `unicode`. */
  readonly workerFees: Readonly<Record<string, number | undefined>>
}

/** What those who pick a crew are told of the visit. */
export interface Visit {
  readonly serviceTime: Date
  readonly jobName?: string
  readonly contactName?: string
  readonly address?: string
}

export const noCrew: Crew = { workers: [], workerFees: {} }

export const feeOf = ({ workerFees }: Crew, { unicode }: Staff) => workerFees[unicode]

export const isLeader = ({ leader }: Crew, { unicode }: Staff) => leader?.unicode === unicode

/** Who leaves takes the lead and the commission along. */
export function withoutWorker(crew: Crew, staff: Staff): Crew {
  const { [staff.unicode]: _, ...workerFees } = crew.workerFees
  return {
    workers: crew.workers.filter(({ unicode }) => unicode !== staff.unicode),
    leader: isLeader(crew, staff) ? undefined : crew.leader,
    workerFees,
  }
}

/** The same crew with these commissions in place of what it has. Whoever has none gets 0. */
export function withFees(crew: Crew, changed: Crew['workerFees'] = {}): Crew {
  const fees = { ...crew.workerFees, ...changed }
  return {
    ...crew,
    workerFees: Object.fromEntries(
      crew.workers.map(({ unicode }) => [unicode, fees[unicode] ?? 0]),
    ),
  }
}

/** The crew of an answer. Whom `staffs` lacks is taken from it, so that a save sends them still. */
export function crewOf(
  entries: readonly (WorkerEntry & { name?: string })[],
  staffs: readonly Staff[],
): Crew {
  const members = entries.flatMap(entry => {
    if (!entry.unicode) return []
    const stranger = { unicode: entry.unicode, name: entry.name ?? `#${entry.unicode}` }
    return [{ ...entry, staff: staffs.find(staff => staff.unicode === entry.unicode) ?? stranger }]
  })
  return {
    workers: members.map(({ staff }) => staff),
    leader: members.find(({ leader }) => leader)?.staff,
    workerFees: Object.fromEntries(members.map(({ unicode, commission }) => [unicode, commission])),
  }
}

/** A crew as requests name it; nobody gives none. */
export function workerEntriesOf(crew = noCrew): WorkerEntry[] | undefined {
  if (!crew.workers.length) return undefined
  return crew.workers.map(staff => ({
    unicode: staff.unicode,
    commission: feeOf(crew, staff),
    leader: isLeader(crew, staff),
  }))
}
