/*
 * Shows when an auntie is engaged, from two sources: engagements on contracts, which are only read
 * here, and outside schedules, which this code stores and lets users add, change and delete. The
 * list brings both to one shape, with `type` 0 for contracts and 1 for outside schedules. A
 * `contractauntieid` sent for saving or deletion is looked up among the outside schedules alone.
 */
import { companyCollection, isDemonstration, nextNumber } from '../../base/memory'
import { paged } from '../../base/paging'
import { find, remove } from '../../base/rows'
import { day, midnight, now } from '../../base/time'
import { type Auntie, auntieOf, auntieStatuses, aunties } from '../../data/aunties/aunties'
import type { Period } from '../../data/money/contracts'
import { contractStatuses, contracts, periodOf } from '../../data/money/contracts'
import { jobNames } from '../../data/orders/jobs'
import type { ByCode, Endpoints, Session } from '../../endpoint'

type Details = { customername?: string; customermobile?: string; employ?: string }
type ById = { contractauntieid: number }
type Saving = Details & Partial<ById> & Period & { auntieunicode: string }

/**
 * The auntie is held as an object and compared by identity. The rows made at the start have
 * numbers from 20001 on and each span 42 days, the first from `midnight(40)` to `midnight(82)`.
 */
type OutsideSchedule = Details &
  ById & {
    auntie: Auntie
    auntiestime: number
    auntieetime: number
    truename: string
    createtime: number
  }

/** Every second of those who wait for work is already promised to somebody else. */
const outsideSchedules = companyCollection<OutsideSchedule[]>(owner =>
  aunties(owner)
    .filter(({ unicode }) => isDemonstration(unicode))
    .filter((auntie, index) => auntie.auntiestatus === auntieStatuses.waiting && index % 2 === 0)
    .map((auntie, index) => ({
      contractauntieid: 20_001 + index,
      auntie,
      employ: auntie.employ[0],
      customername: `${'周吴郑冯'[index % 4]}女士`,
      auntiestime: midnight(40 + (index % 90)),
      auntieetime: midnight(82 + (index % 90)),
      truename: auntie.creator.truename,
      createtime: now() - (1 + (index % 20)) * day,
    })),
)

/**
 * The number of an engagement on a contract is not found here, so such a row cannot be changed or
 * deleted through these endpoints.
 */
const scheduleOf = (session: Session, id: number) =>
  find(outsideSchedules(session), row => row.contractauntieid === id, '档期不存在或已被删除')

/**
 * A contract gives one row for each of its engagements with this auntie, and none if it has none;
 * hence `flatMap`. Cancelled contracts do not occupy her.
 */
const onContracts = (auntie: Auntie, session: Session) =>
  contracts(session)
    .filter(({ status }) => status !== contractStatuses.cancelled)
    .flatMap(({ unicode, employ, employname, customername, truename, createtime, engagements }) =>
      engagements
        .filter(engagement => engagement.auntie === auntie)
        .map(({ contractauntieid, stime, etime }) => ({
          ...{ type: 0, unicode, employ, employname, customername, truename, createtime },
          ...{ contractauntieid, auntiestime: stime, auntieetime: etime },
        })),
    )

export const endpoints: Endpoints<Session> = {
  'contract/auntieschedule': (request: ByCode, session) => {
    const asked = auntieOf(session, request.unicode)
    // `customermobile` is taken out and so not listed. A schedule without a job gets empty texts
    // for both job fields.
    const outside = outsideSchedules(session)
      .filter(({ auntie }) => auntie === asked)
      .map(({ auntie, customermobile, employ = '', ...schedule }) => ({
        ...schedule,
        type: 1,
        employ,
        employname: jobNames(session, [employ])[0] ?? '',
      }))
    // Spreading makes a new array, so the sort below mixes both sources, newest first, without
    // reordering what is stored.
    const all = [...outside, ...onContracts(asked, session)]
    return paged(all.sort((a, b) => b.createtime - a.createtime))
  },

  'contract/outsave': (request: Saving, session) => {
    // The default draws a number for a new schedule; the answer returns it, so that the client can
    // name the row later.
    const { contractauntieid = nextNumber(), customername, employ } = request
    const { stime, etime } = periodOf(request)
    const old = request.contractauntieid ? scheduleOf(session, contractauntieid) : undefined
    // An absent mobile number keeps its old value, as the list never showed it to the client. Name
    // and job are taken as sent.
    const sent = {
      contractauntieid,
      auntie: auntieOf(session, request.auntieunicode),
      customername,
      customermobile: request.customermobile ?? old?.customermobile,
      employ,
      auntiestime: stime,
      auntieetime: etime,
    }
    const { truename } = session.user
    // Changing the row in place keeps who created it and when, and thereby its position in the
    // sorted list.
    if (old) Object.assign(old, sent)
    else outsideSchedules(session).unshift({ ...sent, truename, createtime: now() })
    return { contractauntieid }
  },

  'contract/outdel': ({ contractauntieid }: ById, session) => {
    const deleted = scheduleOf(session, contractauntieid)
    remove(outsideSchedules(session), schedule => schedule === deleted)
    return {}
  },
}
