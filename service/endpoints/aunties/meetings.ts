/*
 * Runs the meeting rooms of users and keeps their history. A user has at most one open room, held
 * in `openRooms` under the user object; closing moves it to `meetings`, where history and later
 * edits find it. All guests are fixed when the room is created, and the time since then decides
 * how many count as present.
 */
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { now, timeText } from '../../base/time'
import { guests, type Meeting, meetings, openRooms, roomOf } from '../../data/aunties/interviews'
import { storeName } from '../../data/company/stores'
import { customerOf } from '../../data/customers/customers'
import type { Endpoints, Session } from '../../endpoint'

type Opening = Pick<Meeting, 'roomid' | 'listid'>

/**
 * `roomid` is derived from the user, while `listid` is drawn anew for each opening, so it takes
 * both to name one meeting.
 */
const isSame = (a: Opening, b: Opening) => a.roomid === b.roomid && a.listid === b.listid

const meetingOf = (session: Session, opening: Opening) =>
  find(meetings(session), meeting => isSame(meeting, opening))

/**
 * Drops `users`, so the guests reach the client only as a count or through the list in
 * `historydetail`.
 */
const listed = ({ users, ...meeting }: Meeting) => ({
  ...meeting,
  createtime: timeText(meeting.createtime),
})

/** There is no mini-program here: one more guest joins every half minute. */
const present = ({ users, createtime }: Meeting) =>
  users.slice(0, Math.floor((now() - createtime) / 30))

function openRoom(session: Session) {
  const room = openRooms().get(session.user)
  // A `roomid` of 0 tells the client that the user has no open room.
  if (!room) return { roomid: 0 }
  return {
    ...listed(room),
    mastersign: `master-${room.listid}`,
    usercount: present(room).length,
    storename: storeName(session, session.user.storeid),
  }
}

export const endpoints: Endpoints<Session> = {
  'meeting/getroom': (_, session) => openRoom(session),

  'meeting/create': ({ customerid }: { customerid?: string }, session) => {
    const { user } = session
    // With a room already open, creating again changes nothing and returns that room, whatever
    // customer the request names.
    if (!openRooms().has(user)) {
      openRooms().set(user, {
        roomid: roomOf(user),
        listid: nextNumber(),
        nickname: user.truename,
        customerid,
        customername: customerid && customerOf(session, customerid).username,
        createtime: now(),
        users: guests(user),
      })
    }
    return openRoom(session)
  },

  'meeting/closeroom': (opening: Opening, session) => {
    const room = openRooms().get(session.user)
    // Both numbers must match, so a late request to close an earlier meeting cannot close the room
    // opened since.
    if (!room || !isSame(room, opening)) throw new Refusal('房间不存在或已解散')
    openRooms().delete(session.user)
    // Only guests who have joined by now enter the history: after 95 seconds that is 3, the whole
    // part of 95 / 30.
    meetings(session).unshift({ ...room, users: present(room) })
    return {}
  },

  'meeting/historylist': ({ customerid, ...paging }: Paging & { customerid: string }, session) =>
    paged(
      meetings(session)
        .filter(meeting => meeting.customerid === customerid)
        .sort((a, b) => b.createtime - a.createtime)
        .map(listed),
      paging,
    ),

  'meeting/historydetail': (opening: Opening, session) => {
    // Searches closed meetings only; an open room gets there when it is closed.
    const meeting = meetingOf(session, opening)
    return {
      ...listed(meeting),
      list: meeting.users.map(user => ({ ...user, avatar: session.file(user.avatar) })),
    }
  },

  'meeting/detailsave': (
    request: Opening & Pick<Meeting, 'unicode' | 'auntiename' | 'customerid' | 'customername'>,
    session,
  ) => {
    Object.assign(meetingOf(session, request), request)
    return {}
  },
}
