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
import { day, seconds } from '#/base/records/record-kinds'

export const TodoListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  /** 0 asks for what is still to be done. */
  status: named('waitstatus', integer),
  date: named('reminddate', day),
  typeCode: named('typecode', integer),
})

const TodoListItem = record({
  id: integer,
  systemCode: named('sysdata', flag),
  typeCode: named('typecode', integer),
  typeName: named('typename', text),
  /** The record that the to-do belongs to. */
  relationId: named('relationid', text),
  comment: text,
  endTime: named('endtime', seconds),
  /** The person it concerns. */
  name: named('truename', text),
  createTime: named('createtime', seconds),
})
export type TodoListItem = ValueOf<typeof TodoListItem>

export const TodoListResponseContent = record({ total: integer, list: list(TodoListItem) })
