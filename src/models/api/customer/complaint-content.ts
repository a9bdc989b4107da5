/*
 * Describes the bodies for entering, listing, opening and processing complaints. A complaint gets
 * its id from the service, and opening or processing it requires that id. What processing sends as
 * status and remark is read back from the complaint as `processStatus` and `processRemark`.
 */
import {
  flag,
  integer,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
} from '#/base/records/record'
import { coded, seconds } from '#/base/records/record-kinds'
import { ComplaintStatus } from '#/models/values/statuses'

const id = named('complaintid', required(integer))

/**
 * On the wire `unicode` is the auntie's code here; the contract's goes as `contractunicode`.
 */
export const NewComplaintRequestContent = record({
  customerUnicode: named('customerid', text),
  type: integer,
  auntieUnicode: named('unicode', text),
  contractUnicode: named('contractunicode', text),
  /** The capital letter is meant: only here the service spells it so. */
  contractAuntieId: named('contractAuntieid', integer),
  remark: named('comment', text),
})

/**
 * `process` is a flag in this request, but a `ComplaintStatus` code in the complaint and in the
 * request that processes it. The two must not share one kind.
 */
export const ComplaintListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  /** Asks for those that are closed, or for the others. */
  processed: named('process', flag),
})

/**
 * `comment` holds the remark on the complaint itself and `processcomment` that of the last step;
 * likewise `truename` and `processtruename` name two different roles.
 */
export const Complaint = record({
  id,
  customerName: named('customername', text),
  typeName: named('typename', text),
  auntieName: named('username', text),
  contractCode: named('contractcode', text),
  remark: named('comment', text),
  /** Who entered it. */
  staffName: named('truename', text),
  createTime: named('createtime', seconds),
  processStatus: named('process', coded(ComplaintStatus)),
  /** Of the last step that was taken. */
  processRemark: named('processcomment', text),
  processStaffName: named('processtruename', text),
  processTime: named('processtime', seconds),
})
export type Complaint = ValueOf<typeof Complaint>

export const ComplaintListResponseContent = record({ total: integer, list: list(Complaint) })

export const ComplaintDetailsRequestContent = record({ id })

export const ProcessComplaintRequestContent = record({
  id,
  status: named('process', coded(ComplaintStatus)),
  remark: named('processcomment', text),
})
