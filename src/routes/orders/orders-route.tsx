import { useState } from 'react'
import { useOnOpen } from '#/base/use-on-open'
import { preload, push } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { BottomBar } from '#/domains/shell/bottom-bar'
import { MainBar } from '#/domains/shell/main-bar'
import { StoreSwitcher } from '#/domains/shell/store-switcher'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { MenuButton } from '#/widgets/overlays/popup-menu'
import NotePencil from '~icons/ph/note-pencil'
import Plus from '~icons/ph/plus'
import { CustomerPage } from './customers/customer-page'
import { SaleOrderListPage } from './sale-orders/sale-order-list-page'
import { SchedulePage } from './schedule/schedule-page'
import { WorkOrderListPage } from './work-orders/work-order-list-page'

const additions = [
  { label: '代客下单', icon: NotePencil, onPressed: () => push('/orders/new') },
  { label: '添加服务项目', icon: NotePencil, onPressed: () => push('/orders/jobs/new') },
  { label: '查看服务项目', icon: NotePencil, onPressed: () => push('/orders/jobs') },
]

/** The lists that a cleaning company works with all day. Each of them follows `orders`. */
export function OrdersRoute({ args }: RouteProps<'/orders'>) {
  const [index, setIndex] = useState(args?.index ?? 0)
  useOnOpen(() => preload('/orders/new', '/orders/details', '/orders/appointments/details'))

  return (
    <Screen
      header={
        <MainBar
          centerTitle={false}
          title={<StoreSwitcher />}
          actions={<MenuButton label="添加" icon={Plus} entries={additions} />}
        />
      }
      footer={<BottomBar tab="/orders" />}
    >
      <TabBar
        titles={['预约记录', '排班表', '项目订单', '客户']}
        index={index}
        onSelect={setIndex}
      />
      <TabPages index={index} onSwipe={setIndex}>
        <WorkOrderListPage preset={args?.workOrders} />
        <SchedulePage />
        <SaleOrderListPage />
        <CustomerPage />
      </TabPages>
    </Screen>
  )
}
