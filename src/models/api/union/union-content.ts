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

export const unionId = named('circleid', required(text))

const profile = {
  name: named('circlename', text),
  /** A path in the object store. */
  logo: named('circlelogo', text),
  description: named('circledesc', text),
}

export const joinTypes = { open: 0, password: 1 }

const joining = {
  joinType: named('jointype', integer),
  joinPassword: named('joinpwd', text),
  /** Whether the owner decides on each application. */
  joinVerify: named('joinverify', flag),
}

const listed = {
  id: unionId,
  ...profile,
  membersCount: named('memberscount', integer),
  createTime: named('createtime', seconds),
}

/** Agencies that share their notes on aunties. */
const Union = record(listed)
export type Union = ValueOf<typeof Union>

/** One that the company owns or belongs to. */
const MyUnion = record({
  ...listed,
  isOwner: named('isowner', flag),
  joinTime: named('jointime', seconds),
})
export type MyUnion = ValueOf<typeof MyUnion>

export const UnionRequestContent = record({ id: unionId })

export const QueryAllUnionsResponseContent = record({ list: required(list(Union)) })

export const QueryMyUnionsResponseContent = record({ list: required(list(MyUnion)) })

export const UnionDetailsResponseContent = record({ ...profile, ...joining })
export type UnionDetails = ValueOf<typeof UnionDetailsResponseContent> & { id: string }

export const UpdateUnionRequestContent = record({
  /** Without it, a new one is founded. */
  id: named('circleid', text),
  ...profile,
  ...joining,
  auntieTimeline: named('auntietip', flag),
})
export type UpdateUnionRequestContent = ValueOf<typeof UpdateUnionRequestContent>
