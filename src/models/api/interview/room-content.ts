import {
  integer,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { dateTime } from '#/base/records/record-kinds'

/** One opening of a room, and later the meeting that it has left behind. */
export const opening = {
  roomId: named('roomid', required(integer)),
  listId: named('listid', required(integer)),
}

export const OpeningContent = record(opening)
export type Opening = ValueOf<typeof OpeningContent>

export const CreateRoomRequestContent = record({ customerUnicode: named('customerid', text) })

export const LoadRoomResponseContent = record({
  /** 0 or less where the user has no open room. */
  roomId: named('roomid', withDefault(integer, 0)),
  listId: named('listid', withDefault(integer, 0)),
  /** Makes whoever enters with it the master of the room: it goes into no invitation. */
  masterSign: named('mastersign', text),
  customerUnicode: named('customerid', text),
  userCount: named('usercount', withDefault(integer, 0)),
  storeName: named('storename', text),
  createTime: named('createtime', dateTime),
})
export type Room = ValueOf<typeof LoadRoomResponseContent>
