import { useState } from 'react'
import { BottomBar } from '#/domains/shell/bottom-bar'
import { MainBar } from '#/domains/shell/main-bar'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { Demo } from './demo'
import { DeviceDebugger, DeviceDebugger2, ThemeDebugger } from './inspections'
import { NormalDebugger } from './normal-debugger'
import { NotificationDemo } from './notification-demo'

const tabs = [
  { label: '普通', Content: NormalDebugger },
  { label: '主题', Content: ThemeDebugger },
  { label: '设备', Content: DeviceDebugger },
  { label: '设备2', Content: DeviceDebugger2 },
  { label: '演示', Content: Demo },
  { label: '通知', Content: NotificationDemo },
]

/** Tools for developers. A tab starts afresh each time it is shown. */
export function DebuggerRoute() {
  const [index, setIndex] = useState(0)
  return (
    <Screen header={<MainBar title="调试程序" />} footer={<BottomBar tab="/debugger" />}>
      <TabBar titles={tabs.map(({ label }) => label)} index={index} onSelect={setIndex} />
      <TabPages index={index} onSwipe={setIndex} isForgetful>
        {tabs.map(({ label, Content }) => (
          <div key={label} className="min-h-0 overflow-y-auto">
            <CardStack>
              <Content />
            </CardStack>
          </div>
        ))}
      </TabPages>
    </Screen>
  )
}
