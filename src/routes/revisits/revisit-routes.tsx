import { TabbedScreen } from '#/widgets/frame/tabbed-screen'
import { HistoryView } from './history-view'
import { auntieVisits, customerVisits, type RevisitKind } from './revisit-kinds'
import { UnrevisitView } from './unrevisit-view'

export function AuntieRevisitRoute() {
  return <RevisitScreen kind={auntieVisits} />
}

export function CustomerRevisitRoute() {
  return <RevisitScreen kind={customerVisits} />
}

/** The follow-up visits that are due, and those that have been made. */
function RevisitScreen({ kind }: { kind: RevisitKind }) {
  return (
    <TabbedScreen titles={['回访计划', '回访记录']} title={tab => kind.titleWord + tab}>
      <UnrevisitView kind={kind} />
      <HistoryView kind={kind} />
    </TabbedScreen>
  )
}
