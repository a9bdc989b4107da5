import { useState } from 'react'
import { ValueController } from '#/base/value-controller'
import { showToast } from '#/common/toast'
import {
  DangerButton,
  PrimaryButton,
  SecondaryButton,
  SuccessButton,
  WarningButton,
} from '#/widgets/buttons'
import { alert, confirm, showLoading } from '#/widgets/dialogs'
import { EmptyView, FailureView, LoadingView } from '#/widgets/load-view'
import { showReceiptedConfirmDialog } from '#/widgets/receipted-confirm-dialog'
import { DoubleInputTile, IntInputTile, StringInputTile } from '#/widgets/tiles/input-tile'

const buttons = Object.entries({
  PrimaryButton,
  SecondaryButton,
  SuccessButton,
  WarningButton,
  DangerButton,
})

export const sections = {
  按钮: () => (
    <div className="grid grid-cols-3 gap-3 p-4">
      {buttons.map(([name, Button]) => (
        <div key={name} className="contents">
          <Button className="h-11">确定</Button>
          <Button className="h-11" buttonType="outline">
            确定
          </Button>
          <Button className="h-11" disabled>
            确定
          </Button>
        </div>
      ))}
    </div>
  ),
  对话框: () => (
    <div className="grid gap-3 p-4">
      <PrimaryButton
        className="h-11"
        onPressed={async () => showToast(String(await confirm('确认是否退出?')))}
      >
        confirm
      </PrimaryButton>
      <PrimaryButton
        className="h-11"
        onPressed={() => alert('保存成功', '很长的说明。'.repeat(200))}
      >
        alert
      </PrimaryButton>
      <PrimaryButton
        className="h-11"
        onPressed={() =>
          showReceiptedConfirmDialog({
            titleText: '是否已收款?',
            contentText: '应收 1999 元',
            qrcodeImageUrl: '/files/codes/aftersale.svg',
          })
        }
      >
        showReceiptedConfirmDialog
      </PrimaryButton>
      <PrimaryButton
        className="h-11"
        onPressed={() => setTimeout(showLoading('正在保存...'), 2000)}
      >
        showLoading
      </PrimaryButton>
    </div>
  ),
  加载状态: () => (
    <>
      <LoadingView />
      <FailureView onRetry={() => showToast('重试')} />
      <EmptyView />
    </>
  ),
  输入行: function InputTiles() {
    const [name] = useState(() => new ValueController('王秀英'))
    return (
      <div className="divide-y divide-line">
        <StringInputTile label="姓名" required hintText="请输入姓名" controller={name} />
        <StringInputTile label="很长很长很长的标签" hintText="限二十个字" maxLength={20} />
        <IntInputTile label="数量" hintText="请输入数量" />
        <DoubleInputTile label="金额" hintText="请输入金额" suffixIcon="元" />
        <StringInputTile
          label="备注"
          hintText="请输入备注"
          keyboardType="multiline"
          maxLength={100}
        />
      </div>
    )
  },
}
