import { webAddress } from '#/common/navigation/web-address'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { ShopScreen } from '#/domains/purchases/shop-screen'
import { BuyView } from './buy-view'
import { HistoryView } from './history-view'

export function HealthRoute() {
  return (
    <ShopScreen
      titles={['购买体检', '体检记录', '体检帮助']}
      buy={<BuyView />}
      history={<HistoryView />}
      help={{
        address: webAddress('/index/inspect/index', profileNotifier.company?.code),
        title: '家政体检说明',
        description: '联合国内体检机构，为阿姨提供更好的体检服务，让客户更放心、更安全。',
      }}
    />
  )
}
