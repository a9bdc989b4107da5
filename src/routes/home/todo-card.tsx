import { push } from '#/common/navigation/navigator'
import { featureIcons } from '#/domains/shell/feature-icons'
import { Card } from '#/widgets/frame/card'
import type { HomeContent } from './home-data'
import { Ticker } from './ticker'

interface TodoCardProps extends Pick<HomeContent, 'todos'> {
  onRetry?: () => void
}

export function TodoCard({ todos, onRetry }: TodoCardProps) {
  const open = () => push('/calendar')
  return (
    <Card isFlush className="flex h-17.5 items-center pr-3">
      <button
        type="button"
        className="flex h-full w-21 flex-col items-center justify-center gap-0.5 text-xs"
        onClick={open}
      >
        <featureIcons.todos className="size-7 text-accent" />
        今日待办
      </button>
      <div className="mr-3 h-9 w-px bg-line" />
      <Ticker
        texts={todos?.map(todo => todo.comment)}
        emptyText="暂无待办事项"
        onPressed={open}
        onRetry={onRetry}
      />
    </Card>
  )
}
