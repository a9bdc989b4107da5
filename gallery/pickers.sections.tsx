/*
 * Gives each picker a button that opens it and shows its result as a toast. An entry of `pickers`
 * returns the promise of its popup, so a new case needs only a new entry there.
 */
import { showToast } from '#/common/toast'
import { PrimaryButton } from '#/widgets/buttons'
import { showBottomPopup } from '#/widgets/pickers/bottom-popup'
import { showDistrictsPicker } from '#/widgets/pickers/districts-picker'
import { showPaymentPicker } from '#/widgets/pickers/payment-picker'
import { Wheel } from '#/widgets/pickers/wheel'

const jobs = ['月嫂', '育儿嫂', '很长很长很长很长很长很长很长很长的工种名称', '保洁', '护工']

/**
 * The `parentId` of the city repeats the `id` of the province, which ties the two levels together.
 */
const guangzhou = {
  province: { id: 440000, parentId: 0, name: '广东省' },
  city: { id: 440199, parentId: 440000, name: '已撤销的城市' },
}

const pickers = {
  '滚轮，必选': () =>
    showBottomPopup({
      title: '请选择工种',
      isRequired: true,
      value: '保洁',
      // `report` passes the item on the wheel to the popup; both are given the same starting
      // value.
      content: report => <Wheel label="工种" items={jobs} value="保洁" onChanged={report} />,
    }),
  '滚轮，可清空': () =>
    showBottomPopup({
      title: '请选择工种',
      value: jobs[0],
      content: report => <Wheel label="工种" items={jobs} onChanged={report} />,
    }),
  省市: () => showDistrictsPicker({ title: '请选择籍贯' }),
  '省市，已选': () => showDistrictsPicker({ isRequired: true, value: guangzhou }),
  支付方式: () => showPaymentPicker(<p className="py-4">体检套餐 × 2，共 398 元</p>),
}

export const sections = {
  // `JSON.stringify(undefined)` is itself `undefined`, so a picker that gives nothing shows 没有结果,
  // while `null` would show as the text null.
  弹出选择: () => (
    <div className="grid gap-3 p-4">
      {Object.entries(pickers).map(([name, show]) => (
        <PrimaryButton
          key={name}
          className="h-11"
          onPressed={async () => showToast(JSON.stringify(await show()) ?? '没有结果')}
        >
          {name}
        </PrimaryButton>
      ))}
    </div>
  ),
}
