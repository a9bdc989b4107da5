/*
 * Keeps the complaint register: staff list it, open one row, add a row linked to a contract,
 * customer and auntie, or record how a complaint was handled. Handlers change the session's rows
 * in place, so the list and detail requests show the result at once. Process 2 is final, and the
 * check for it comes before anything is written.
 */
import { nextNumber } from '../../base/memory'
import { now } from '../../base/time'
import { aunties } from '../../data/aunties/aunties'
import { complaints, newComplaint } from '../../data/customers/complaints'
import { customerOf } from '../../data/customers/customers'
import { contractOf } from '../../data/money/contracts'
import { basics } from '../../data/reference/basics'
import { type Endpoints, find, type Paging, paged, Refusal, type Session } from '../../endpoint'

type ById = { complaintid: number }

/**
 * As a list filter, process is 0 or 1, not this state: a row with process 2 matches 1, and a row
 * with any other state matches 0.
 */
const closed = 2

/**
 * The parameters stand in the order of an endpoint's, so this function is the detail handler as
 * well as the lookup for processing.
 */
const byId = ({ complaintid }: ById, session: Session) =>
  find(complaints(session), row => row.complaintid === complaintid, '投诉不存在')

export const endpoints: Endpoints<Session> = {
  'customer/complaintlist': ({ process, ...paging }: Paging & { process?: number }, session) =>
    paged(
      complaints(session).filter(
        row => process === undefined || Number(row.process === closed) === process,
      ),
      paging,
    ),

  'customer/complaintdetail': byId,

  'customer/complaintadd': (
    request: Record<'customerid' | 'unicode' | 'contractunicode', string> & {
      type?: number
      contractAuntieid?: number
      comment?: string
    },
    session,
  ) => {
    const complaint = newComplaint({
      reason: find(basics.complainttype, ({ code }) => code === request.type, '请选择投诉原因'),
      complaintid: nextNumber(),
      contract: contractOf(session, request.contractunicode),
      contractAuntieid: request.contractAuntieid,
      customer: customerOf(session, request.customerid),
      auntie: find(aunties(session), row => row.unicode === request.unicode),
      comment: request.comment,
      truename: session.user.truename,
      createtime: now(),
    })
    // Goes to the front, so unsorted lists start with the latest complaint.
    complaints(session).unshift(complaint)
    return {}
  },

  'customer/complaintprocess': (
    request: ById & { process: number; processcomment: string },
    session,
  ) => {
    const complaint = byId(request, session)
    if (complaint.process === closed) throw new Refusal('该投诉已完结')
    // Request keys are stored as sent, and the session's name and the time are written over them
    // last.
    Object.assign(complaint, request, {
      processtruename: session.user.truename,
      processtime: now(),
    })
    return {}
  },
}
