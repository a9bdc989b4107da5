/*
 * Shows the basic buttons in three states each, the common dialogs, and the views for loading,
 * failure and emptiness. Nothing here is kept between uses.
 */
import { showToast } from '#/common/navigation/toast'
import { showReceiptedConfirmDialog } from '#/domains/payments/receipted-confirm-dialog'
import {
  DangerButton,
  PrimaryButton,
  SecondaryButton,
  SuccessButton,
  WarningButton,
} from '#/widgets/controls/buttons'
import { EmptyView, FailureView, LoadingView } from '#/widgets/frame/load-view'
import { alert, confirm, showLoading } from '#/widgets/overlays/dialogs'

const buttons = Object.entries({
  PrimaryButton,
  SecondaryButton,
  SuccessButton,
  WarningButton,
  DangerButton,
})

export const sections = {
  // `contents` takes the wrapper out of the layout, so its three buttons become cells of the grid
  // and each kind fills one row.
  按钮: () => (
    <div className="grid grid-cols-3 gap-3 p-4">
      {buttons.map(([name, Button]) => (
        <div key={name} className="contents">
          <Button>确定</Button>
          <Button buttonType="outline">确定</Button>
          <Button disabled>确定</Button>
        </div>
      ))}
    </div>
  ),
  对话框: {
    confirm: () => confirm('确认是否退出?'),
    alert: () => alert('保存成功', '很长的说明。'.repeat(200)),
    // `showLoading` runs at once, and the function it returns is called two seconds later.
    showLoading: () => void setTimeout(showLoading('正在保存...'), 2000),
    showReceiptedConfirmDialog: () =>
      showReceiptedConfirmDialog({
        titleText: '是否已收款?',
        contentText: '应收 1999 元',
        qrcodeImageUrl: '/files/codes/aftersale.svg',
      }),
  },
  加载状态: () => (
    <>
      <LoadingView />
      <FailureView onRetry={() => showToast('重试')} />
      <EmptyView />
    </>
  ),
}
