import { formatHm, weekdayName } from '#/base/dates/dates'
import { human } from '#/base/dates/relative-dates'
import { useClock } from '#/common/clock/use-clock'
import type { TodoListItem } from '#/models/api/todo/todo-list-content'
import type { DayTodos } from './calendar-controller'

/** Those without a time come last. */
const timeOf = (todo: TodoListItem) => todo.endTime?.getTime() ?? Number.MAX_SAFE_INTEGER

/** The name of a day, and beside it the day's to-dos on a line of time. */
export function CalendarCautionsView({ day, todos }: DayTodos) {
  const name = useClock(() => human(day, 'dd', false))
  return (
    <div className="flex shrink-0 gap-2 p-3 pb-20">
      <h2 className="w-12.5 shrink-0 text-center">
        <span className="block font-medium text-xl">{name}</span>
        <span className="text-hint">{weekdayName(day)}</span>
      </h2>
      <ol className="min-w-0 flex-1 pt-5">
        {[...todos]
          .sort((a, b) => timeOf(a) - timeOf(b))
          .map(todo => (
            <li key={todo.id} className="group relative pb-5 pl-6">
              <span className="absolute top-0 left-1.5 h-full w-px bg-link group-last:h-3" />
              <span className="absolute top-1.5 left-[0.5px] size-3 rounded-full bg-link" />
              <p className="text-base">{todo.comment}</p>
              <time className="text-accent">{formatHm(todo.endTime)}</time>
            </li>
          ))}
      </ol>
    </div>
  )
}
