/*
 * Serves company notices: the latest ones, a filtered list, one in full, a mark that it was read,
 * and publishing. Read state lives on the notice itself, in views, keyed by the reader's unicode,
 * and shown turns it into a viewtime for the user who asks.
 */
import { nextNumber } from '../../base/memory'
import { now } from '../../base/time'
import { type Notice, notices } from '../../data/company/notices'
import { roles } from '../../data/company/staff'
import { type Endpoints, find, type Paging, paged, Refusal, type Session } from '../../endpoint'

/**
 * Leaves out content and the whole views map, so a list row carries only the asker's own view
 * time, with 0 for unread.
 */
function shown({ content: _, views, ...notice }: Notice, { user }: Session) {
  return { ...notice, viewtime: views[user.unicode] ?? 0 }
}

/** Administrators also see what has expired. */
const visible = (session: Session) =>
  notices(session).filter(
    notice => notice.status || session.user.masterstatus === roles.administrator,
  )

const byId = (id: number, session: Session) => find(notices(session), notice => notice.id === id)

/**
 * One pass over the text keeps an ampersand it has just written from being replaced again: 'a<b'
 * becomes 'a&#60;b'. Line breaks come last, or the br tags would be escaped too.
 */
const escaped = (text: string) =>
  text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`).replaceAll('\n', '<br>')

export const endpoints: Endpoints<Session> = {
  'companymessage/lastnotice': ({ limit = 10 }: { limit?: number }, session) => {
    const rows = visible(session).map(notice => shown(notice, session))
    // With 12 unread notices and a limit of 10, total is 12 while the list holds 10 rows.
    return { total: rows.filter(notice => !notice.viewtime).length, list: rows.slice(0, limit) }
  },

  'companymessage/index': ({ status, ...paging }: Paging & { status?: number }, session) =>
    paged(
      notices(session)
        .filter(notice => status === undefined || notice.status === status)
        .map(notice => shown(notice, session)),
      paging,
    ),

  'companymessage/detail': ({ id }: { id: number }, session) => {
    const notice = byId(id, session)
    return { ...shown(notice, session), content: notice.content }
  },

  'companymessage/saveview': ({ id }: { id: number }, session) => {
    // Only the first view sets the time; later calls leave it as it was.
    byId(id, session).views[session.user.unicode] ??= now()
    return {}
  },

  'companymessage/createmessage': (
    { title, content, endtime }: { title: string; content: string; endtime?: string },
    session,
  ) => {
    if (session.user.masterstatus !== roles.administrator)
      throw new Refusal('只有管理员可以发布通知')
    const id = nextNumber()
    // New notices go to the front, which is where lastnotice cuts its rows from. The endtime
    // becomes local midnight at the start of that day, in seconds, or 0 when none is given.
    notices(session).unshift({
      id,
      title,
      content: escaped(content),
      truename: session.user.truename,
      status: 1,
      type: 0,
      relationid: '',
      endtime: endtime ? Date.parse(`${endtime}T00:00:00`) / 1000 : 0,
      createtime: now(),
      views: {},
    })
    return { id }
  },
}
