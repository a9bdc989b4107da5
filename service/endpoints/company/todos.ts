import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { groupBy } from '../../base/rows'
import { dayText, inDays, startOf } from '../../base/time'
import { todos } from '../../data/company/todos'
import type { Endpoints, Session } from '../../endpoint'

type Filter = Paging & { waitstatus?: number; reminddate?: string; typecode?: number }

/**
 * Filters compare with undefined, so a waitstatus or typecode of 0 still filters. The one
 * reminddate serves as both first and last day.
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
    return paged(
      byDay.map(([day, { length }]) => ({
        reminddate: startOf(day),
        total: length,
      })),
    )
  },
}
