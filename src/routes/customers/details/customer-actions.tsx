import { customerApi } from '#/api/customer-api'
import { push, pushPage } from '#/common/navigation/navigator'
import { rights } from '#/common/session/rights'
import { LogsScreen } from '#/domains/people/logs-screen'
import { setCustomerUrgentStatus } from '#/domains/people/set-urgent-status'
import { ShareButton } from '#/widgets/controls/bar-buttons'
import { confirm } from '#/widgets/overlays/dialogs'
import { MenuButton } from '#/widgets/overlays/popup-menu'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import History from '~icons/ph/clock-counter-clockwise'
import Lightning from '~icons/ph/lightning'
import Pencil from '~icons/ph/pencil-simple-line'
import Trash from '~icons/ph/trash'
import type { CustomerProps } from './customer-props'
import { shareCustomer } from './share-customer'

/** The end of the screen's bar. */
export function CustomerActions({
  customer,
  onChanged,
  onDeleted,
}: CustomerProps & { onDeleted: () => void }) {
  const { unicode } = customer

  async function setUrgency() {
    const urgent = await setCustomerUrgentStatus(customer)
    if (urgent) onChanged({ urgent })
  }

  const showLogs = () =>
    pushPage(<LogsScreen title="客户资料修改记录" unicode={unicode} load={customerApi.logs} />)

  async function remove() {
    if (!(await confirm('客户线索删除后将不可恢复\n确认是否删除？'))) return
    await runWithOverlay('加载中...', customerApi.delete({ unicode }), {
      doneText: '删除成功',
      onDone: onDeleted,
    })
  }

  return (
    <>
      <ShareButton onPressed={() => shareCustomer(customer)} />
      <MenuButton
        entries={[
          { label: '编辑', icon: Pencil, onPressed: () => push('/customers/edit', { unicode }) },
          { label: '修改紧急程度', icon: Lightning, onPressed: setUrgency },
          { label: '客户资料修改记录', icon: History, onPressed: showLogs },
          rights.deleteCustomers() && {
            label: '删除客户',
            icon: Trash,
            isDanger: true,
            onPressed: remove,
          },
        ]}
      />
    </>
  )
}
