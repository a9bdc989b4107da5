import { webAddress } from '#/common/navigation/web-address'
import { ShopScreen } from '#/domains/purchases/shop-screen'
import { BuyView } from './buy-view'
import { OrderListView } from './order-list-view'

export function CertificateRoute() {
  return (
    <ShopScreen
      titles={['考试报名', '报名记录', '帮助&样证']}
      buy={<BuyView />}
      history={<OrderListView />}
      help={{
        address: webAddress('/index/certificate/help'),
        title: '考试报证说明',
        description: `考试报证功能是${import.meta.env.VITE_PRODUCT_NAME}系统和考试报证机构联合开发的互联网产品，汇总了家政行业的题库大数据，智能出题，综合测评阿姨能力。`,
      }}
    />
  )
}
