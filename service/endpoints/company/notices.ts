/*
 * Publishes notices within a company and tracks who has read them. Each notice carries its own
 * views map from a user's unicode to a time, which saveview fills and listed reads back. The lists
 * omit the text, and only the detail call returns it. Publishing is kept to administrators, while
 * marking a notice as read is open to any session.
 */
import { escaped } from '../../base/escaped'
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { now, startOf } from '../../base/time'
import { type Notice, notices } from '../../data/company/notices'
import { isAdministrator } from '../../data/company/rights'
import type { Endpoints, Session } from '../../endpoint'

/**
 * The views map names every reader, so it is dropped and reduced to the asker's own time; 0 stands
 * for unread.
 */
function listed({ content: _, views, ...notice }: Notice, { user }: Session) {
  return { ...notice, viewtime: views[user.unicode] ?? 0 }
}

/** Administrators also see what has expired. */
const visible = (session: Session) =>
  notices(session).filter(notice => notice.status || isAdministrator(session))

const noticeOf = (session: Session, id: number) =>
  find(notices(session), notice => notice.id === id)

export const endpoints: Endpoints<Session> = {
  'companymessage/lastnotice': ({ limit = 10 }: { limit?: number }, session) => {
    const rows = visible(session).map(notice => listed(notice, session))
    // The unread count covers all visible rows and is taken before the cut, so it can exceed the
    // length of the list.
    return { total: rows.filter(notice => !notice.viewtime).length, list: rows.slice(0, limit) }
  },

  'companymessage/index': ({ status, ...paging }: Paging & { status?: number }, session) =>
    paged(
      notices(session)
        .filter(notice => status === undefined || notice.status === status)
        .map(notice => listed(notice, session)),
      paging,
    ),

  'companymessage/detail': ({ id }: { id: number }, session) => {
    const notice = noticeOf(session, id)
    return { ...listed(notice, session), content: notice.content }
  },

  'companymessage/saveview': ({ id }: { id: number }, session) => {
    // Keeps the time of the first reading, since a value already present is not overwritten.
    noticeOf(session, id).views[session.user.unicode] ??= now()
    return {}
  },

  'companymessage/createmessage': (
    { title, content, endtime }: { title: string; content: string; endtime?: string },
    session,
  ) => {
    if (!isAdministrator(session)) throw new Refusal('只有管理员可以发布通知')
    const id = nextNumber()
    // Escaping runs before line breaks become br tags, so that those tags stay markup. Putting the
    // notice first lets lastnotice find it within its limit. An endtime of 0 means that none was
    // given.
    notices(session).unshift({
      id,
      title,
      content: escaped(content).replaceAll('\n', '<br>'),
      truename: session.user.truename,
      status: 1,
      type: 0,
      relationid: '',
      endtime: endtime ? startOf(endtime) : 0,
      createtime: now(),
      views: {},
    })
    return { id }
  },
}
