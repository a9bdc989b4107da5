import { format } from '#/base/dates/dates'
import { useLoad } from '#/common/loading/use-load'
import type { LogsItem } from '#/models/api/auntie/logs-content'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { CardList } from '#/widgets/lists/card-list'
import { ReloadableView } from '#/widgets/lists/reloadable-view'

interface LogsScreenProps {
  title: string
  unicode: string
  load: (request: { unicode: string }) => Promise<{ list?: LogsItem[] }>
}

/** Who changed what in the record of an auntie or a customer, and when. */
export function LogsScreen({ title, unicode, load }: LogsScreenProps) {
  const logs = useLoad({ load, query: { unicode } })
  return (
    <Screen header={<AppBar centerTitle title={title} />}>
      <ReloadableView loaded={logs}>
        {({ list }) => <CardList rows={list}>{log => <LogCard log={log} />}</CardList>}
      </ReloadableView>
    </Screen>
  )
}

function LogCard({ log: { createTime, staffName, content = '' } }: { log: LogsItem }) {
  return (
    <Card>
      <p className="flex justify-between gap-2 border-line border-b pb-2">
        <span className="shrink-0 text-hint tabular-nums">{format(createTime)}</span>
        <span className="truncate">{staffName}</span>
      </p>
      <p className="whitespace-pre-line pt-2 text-accent">
        {content.replace(/<br\/?>/g, '\n').trim()}
      </p>
    </Card>
  )
}
