/*
 * Answers the requests that list, show, add and settle customers' complaints. The handlers share
 * the rows behind complaints(session): adding puts a new row at the front, and processing writes
 * the outcome into the row itself. A complaint can be processed repeatedly until its process is 2;
 * after that, another attempt is refused.
 */
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { now } from '../../base/time'
import { auntieOf } from '../../data/aunties/aunties'
import { complaints, newComplaint } from '../../data/customers/complaints'
import { customerOf } from '../../data/customers/customers'
import { contractOf } from '../../data/money/contracts'
import { basics } from '../../data/reference/basics'
import type { Endpoints, Session } from '../../endpoint'

type ById = { complaintid: number }

/**
 * The list compares the requested process with Number(row.process === closed), so there it is a
 * flag: 1 gives the closed complaints, 0 gives those in any other state, and leaving it out gives
 * both.
 */
const closed = 2

const complaintOf = (session: Session, complaintid: number) =>
  find(complaints(session), row => row.complaintid === complaintid, '投诉不存在')

export const endpoints: Endpoints<Session> = {
  'customer/complaintlist': ({ process, ...paging }: Paging & { process?: number }, session) =>
    paged(
      complaints(session).filter(
        row => process === undefined || Number(row.process === closed) === process,
      ),
      paging,
    ),

  'customer/complaintdetail': ({ complaintid }: ById, session) => complaintOf(session, complaintid),

  'customer/complaintadd': (
    request: Record<'customerid' | 'unicode' | 'contractunicode', string> & {
      type?: number
      contractAuntieid?: number
      comment?: string
    },
    session,
  ) => {
    // The lookups run while this row is being built, before unshift, so one that throws leaves the
    // list as it was.
    const complaint = newComplaint({
      reason: find(basics.complainttype, ({ code }) => code === request.type, '请选择投诉原因'),
      complaintid: nextNumber(),
      contract: contractOf(session, request.contractunicode),
      contractAuntieid: request.contractAuntieid,
      customer: customerOf(session, request.customerid),
      auntie: auntieOf(session, request.unicode),
      comment: request.comment,
      truename: session.user.truename,
      createtime: now(),
    })
    complaints(session).unshift(complaint)
    return {}
  },

  'customer/complaintprocess': (
    request: ById & { process: number; processcomment: string },
    session,
  ) => {
    const complaint = complaintOf(session, request.complaintid)
    if (complaint.process === closed) throw new Refusal('该投诉已完结')
    // The session's name and the time are copied after the request, so they win over keys of the
    // same name sent by the client.
    Object.assign(complaint, request, {
      processtruename: session.user.truename,
      processtime: now(),
    })
    return {}
  },
}
