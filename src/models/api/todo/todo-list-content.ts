import { flag, integer, list, record, required, text, type ValueOf } from '#/base/records/record'
import { day, seconds } from '#/base/records/record-kinds'

export const TodoListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  /** 0 asks for what is still to be done. */
  waitstatus: integer,
  reminddate: day,
  typecode: integer,
})

const TodoListItem = record({
  id: integer,
  sysdata: flag,
  typecode: integer,
  typename: text,
  /** The record that the to-do belongs to. */
  relationid: text,
  comment: text,
  endtime: seconds,
  /** The person it concerns. */
  truename: text,
  createtime: seconds,
})
export type TodoListItem = ValueOf<typeof TodoListItem>

export const TodoListResponseContent = record({ total: integer, list: list(TodoListItem) })
