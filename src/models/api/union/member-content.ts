/*
 * Handles who belongs to an alliance: listing its agencies, applying to join, deciding on an
 * application and removing a member. An application names only the alliance, while the last two
 * steps also need the `memberId` that the list gives.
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
import { seconds } from '#/base/records/record-kinds'
import { unionId } from './union-content'

export const memberStatuses = { waiting: 0, member: 1, refused: 2 }

const memberId = named('memberid', required(integer))

/**
 * One status is asked for at a time, and `Member` has no status field, so the caller must remember
 * which one a page was fetched for.
 */
export const QueryMembersRequestContent = record({
  id: unionId,
  status: required(integer),
  page: required(integer),
  limit: required(integer),
})

/** An agency in an alliance, or one that has applied. */
const Member = record({
  memberId,
  companyName: named('companyname', text),
  /** When it applied. */
  joinTime: named('jointime', seconds),
  /** When it was let in. */
  verifyTime: named('verifytime', seconds),
  /** What it wrote with its application. */
  comment: text,
  isOwner: named('isowner', flag),
})
export type Member = ValueOf<typeof Member>

export const QueryMembersResponseContent = record({ total: integer, list: required(list(Member)) })

export const ApplyJoinUnionRequestContent = record({
  id: unionId,
  joinPassword: named('joinpwd', text),
  comment: text,
})

/**
 * `status` accepts any integer here; `memberStatuses` holds the codes by name but is not enforced.
 */
export const ProcessApplyRequestContent = record({
  id: unionId,
  memberId,
  status: required(integer),
})

export const RemoveMemberRequestContent = record({ id: unionId, memberId })
