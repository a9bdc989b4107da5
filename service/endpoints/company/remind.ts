import { groupBy } from '../../base/group-by'
import { dayText, inDays } from '../../base/time'
import { todos } from '../../data/company/todos'
import { type Endpoints, type Paging, paged, type Session } from '../../endpoint'

/**
 * A filter left undefined lets everything through, while 0 is a real value to match.
 */
type Filter = Paging & { waitstatus?: number; reminddate?: string; typecode?: number }

/**
 * The index passes reminddate as both ends of the range to select a single day. Sorting works on
 * the filtered copy, earliest end first.
 */
export const endpoints: Endpoints<Session> = {
  'remind/index': ({ waitstatus, reminddate, typecode, ...paging }: Filter, session) =>
    paged(
      todos(session)
        .filter(todo => waitstatus === undefined || todo.waitstatus === waitstatus)
        .filter(todo => typecode === undefined || todo.typecode === typecode)
        .filter(todo => inDays(todo.endtime, reminddate, reminddate))
        .sort((a, b) => a.endtime - b.endtime),
      paging,
    ),

  'remind/datecount': ({ stime, etime }: { stime?: string; etime?: string }, session) => {
    const byDay = groupBy(
      todos(session).filter(todo => !todo.waitstatus && inDays(todo.endtime, stime, etime)),
      todo => dayText(todo.endtime),
    )
    // The day text is turned back into local midnight, in seconds.
    return paged(
      byDay.map(([day, { length }]) => ({
        reminddate: Date.parse(`${day}T00:00:00`) / 1000,
        total: length,
      })),
    )
  },
}
