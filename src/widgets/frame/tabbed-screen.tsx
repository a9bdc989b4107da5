import { type ReactElement, type ReactNode, useState } from 'react'
import { AppBar } from './app-bar'
import { Screen } from './screen'
import { TabBar } from './tab-bar'
import { TabPages } from './tab-pages'

interface TabbedScreenProps {
  titles: readonly string[]
  /** Of the screen, from that of the tab that is shown. */
  title?: (tab: string) => string
  initialIndex?: number
  actions?: ReactNode
  /** A page for each title. */
  children: ReactElement[]
}

/** A screen that is nothing but its tabs, named after the one that is shown unless it says otherwise. */
export function TabbedScreen({
  titles,
  title = tab => tab,
  initialIndex = 0,
  actions,
  children,
}: TabbedScreenProps) {
  const [index, setIndex] = useState(initialIndex)
  return (
    <Screen header={<AppBar centerTitle title={title(titles[index] ?? '')} actions={actions} />}>
      <TabBar titles={titles} index={index} onSelect={setIndex} />
      <TabPages index={index}>{children}</TabPages>
    </Screen>
  )
}
