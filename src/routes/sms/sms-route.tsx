import { TabbedScreen } from '#/widgets/frame/tabbed-screen'
import { BuyView } from './balance/buy-view'
import { SmsListView } from './history/sms-list-view'
import { SendView } from './send/send-view'

export function SmsRoute() {
  return (
    <TabbedScreen titles={['发短信', '发送记录', '设置']}>
      <SendView />
      <SmsListView />
      <BuyView />
    </TabbedScreen>
  )
}
