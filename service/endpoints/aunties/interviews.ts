/*
 * Plans interviews between customers and aunties, lists them for one customer or for a range of
 * days, and records their outcome. A stored interview holds the customer, auntie and creator as
 * objects, which `listed` flattens for the client. Both lists take their order from `inOrder`, and
 * an interview that has ended accepts no further outcome.
 */
import { nextNumber } from '../../base/memory'
import { masked } from '../../base/mobile'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { inDays, midnight, now, timeOf } from '../../base/time'
import { auntiesWithCodes } from '../../data/aunties/aunties'
import { hasEnded, type Interview, interviews } from '../../data/aunties/interviews'
import { customerOf } from '../../data/customers/customers'
import { jobNames } from '../../data/orders/jobs'
import { basics } from '../../data/reference/basics'
import type { Endpoints, Session } from '../../endpoint'

/**
 * The objects and `remark` are taken out before the rest is spread, so the client gets only chosen
 * fields of them, and the mobile number masked.
 */
const listed = (
  { customer, auntie, creator, remark, ...interview }: Interview,
  session: Session,
) => ({
  ...interview,
  truename: creator.truename,
  typename: basics.interviewtype.find(({ code }) => code === interview.type)?.name,
  employname: jobNames(session, customer.employ)[0],
  unicode: auntie.unicode,
  auntieusername: auntie.username,
  avatar: session.file(auntie.avatar),
  mobile: masked(auntie.mobile),
  customerunicode: customer.unicode,
  customername: customer.username,
})

/** What is to come from today on, the next first; then what has been, the last first. */
function inOrder(session: Session) {
  // `toSorted` copies, so the stored order stays. The past ones come first in this ascending copy,
  // so their count is also the index where the rest begins.
  const all = interviews(session).toSorted((a, b) => a.interviewtime - b.interviewtime)
  // The border is midnight, not the present moment: what took place this morning still stands
  // among today's. Times of Monday, Tuesday, Wednesday and Thursday, asked for on Wednesday, come
  // out as Wednesday, Thursday, Tuesday, Monday.
  const past = all.filter(({ interviewtime }) => interviewtime < midnight())
  return [...all.slice(past.length), ...past.reverse()]
}

/**
 * Any `showtype` but 0 filters, and an interview whose time has passed counts as over even when no
 * outcome was recorded.
 */
type Query = Paging & { stime?: string; etime?: string; showtype: number }
type Outcome = { interviewid: number; interviewstatus: number; remark: string }

type NewInterview = {
  customerid: string
  auntiecode?: string
  type: number
  comment?: string
  interviewtime: string
}

export const endpoints: Endpoints<Session> = {
  'customer/interviewadd': (
    { customerid, auntiecode, type, comment, interviewtime }: NewInterview,
    session,
  ) => {
    // One request can plan several interviews, one for each auntie found, and each has its own
    // number so that its outcome can be set separately.
    const added = auntiesWithCodes(session, auntiecode).map(auntie => ({
      interviewid: nextNumber(),
      customer: customerOf(session, customerid),
      auntie,
      type,
      interviewstatus: 0,
      comment,
      creator: session.user,
      interviewtime: timeOf(interviewtime),
      createtime: now(),
    }))
    interviews(session).push(...added)
    return {}
  },

  'customer/interviewlist': ({ customerid }: { customerid: string }, session) =>
    paged(
      inOrder(session)
        .filter(({ customer }) => customer.unicode === customerid)
        .map(interview => listed(interview, session)),
    ),

  /** `showtype` 1 asks only for those that are over. */
  'meeting/interviewlist': ({ stime, etime, showtype, ...paging }: Query, session) =>
    paged(
      inOrder(session)
        .filter(({ interviewtime }) => inDays(interviewtime, stime, etime))
        .filter(interview => !showtype || hasEnded(interview) || interview.interviewtime < now())
        .map(interview => listed(interview, session)),
      paging,
    ),

  'meeting/setinterviewstatus': ({ interviewid, interviewstatus, remark }: Outcome, session) => {
    const interview = find(interviews(session), interview => interview.interviewid === interviewid)
    // Stands before the assignment, so the outcome of an ended interview cannot be overwritten.
    if (hasEnded(interview)) throw new Refusal('该面试已完结')
    Object.assign(interview, { interviewstatus, remark })
    return {}
  },
}
