import type { RouteProps } from '#/common/navigation/route-types'
import { webAddress } from '#/common/navigation/web-address'
import { ShopScreen } from '#/domains/purchases/shop-screen'
import { BuyView } from './buy/buy-view'
import { HistoryView } from './history/history-view'

export function InsurancesRoute({ args }: RouteProps<'/insurances'>) {
  const helpAddress = webAddress('/index/insurance/index')
  return (
    <ShopScreen
      titles={['买保险', '历史保单', '保险帮助']}
      initialIndex={args?.index}
      buy={<BuyView helpAddress={helpAddress} />}
      history={<HistoryView />}
      help={{
        address: helpAddress,
        title: '家政险投保说明',
        description: '在APP上就能给阿姨购买保险，服务更有保障！',
      }}
    />
  )
}
