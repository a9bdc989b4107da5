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
import { dateTime } from '#/base/records/record-kinds'
import { opening } from './room-content'

/** Whom a meeting was about, as far as somebody has entered it. */
const attached = {
  auntieUnicode: named('unicode', text),
  auntieName: named('auntiename', text),
  customerUnicode: named('customerid', text),
  customerName: named('customername', text),
}

const held = { staffName: named('nickname', text), createTime: named('createtime', dateTime) }

export const MeetingListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  customerUnicode: named('customerid', required(text)),
})

const MeetingListItem = record({ ...opening, ...held, ...attached })
export type MeetingListItem = ValueOf<typeof MeetingListItem>

export const MeetingListResponseContent = record({ total: integer, list: list(MeetingListItem) })

export const MeetingDetailsResponseContent = record({
  ...held,
  ...attached,
  /** Who joined, as WeChat knows them. */
  users: named('list', withDefault(list(record({ nickname: text, avatar: text })), [])),
})

/** The side that is left out stays as it is. */
export const AttachMeetingUserRequestContent = record({ ...opening, ...attached })
export type AttachMeetingUserRequestContent = ValueOf<typeof AttachMeetingUserRequestContent>
