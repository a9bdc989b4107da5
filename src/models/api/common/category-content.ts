import {
  integer,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'

/** A category of courses, of articles or of posters. */
const Type = record({
  name: named('typename', text),
  id: named('typeid', integer),
  sortId: named('sortid', withDefault(integer, 0)),
})

export const TypeListResponseContent = record({ list: required(list(Type)) })
export type TypeListResponseContent = ValueOf<typeof TypeListResponseContent>

/** A page of one category; without `typeId`, of all. */
export const CategoryPageRequestContent = record({
  typeId: named('typeid', integer),
  page: required(integer),
  limit: required(integer),
})
export type CategoryPageRequestContent = ValueOf<typeof CategoryPageRequestContent>
