import { useState } from 'react'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { HistoryView } from './history-view'
import { auntieVisits, customerVisits, type RevisitKind } from './revisit-kinds'
import { UnrevisitView } from './unrevisit-view'

export function AuntieRevisitRoute() {
  return <RevisitScreen kind={auntieVisits} />
}

export function CustomerRevisitRoute() {
  return <RevisitScreen kind={customerVisits} />
}

const titles = ['回访计划', '回访记录']

/** The follow-up visits that are due, and those that have been made. */
function RevisitScreen({ kind }: { kind: RevisitKind }) {
  const [index, setIndex] = useState(0)
  return (
    <Screen header={<AppBar plain centerTitle title={kind.titleWord + titles[index]} />}>
      <TabBar titles={titles} index={index} onSelect={setIndex} />
      <TabPages index={index}>
        <UnrevisitView kind={kind} />
        <HistoryView kind={kind} />
      </TabPages>
    </Screen>
  )
}
