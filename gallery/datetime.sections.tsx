import { today } from '#/base/dates'
import { showToast } from '#/common/toast'
import { PrimaryButton } from '#/widgets/buttons'
import { showDatePicker, showDateTimePicker, showTimePicker } from '#/widgets/datetime/date-picker'
import { showDateRangePicker } from '#/widgets/datetime/date-range-picker'

const half = [0, 30]

const pickers = {
  日期: () => showDatePicker({ title: '请选择生日', maxDate: today() }),
  '日期，超出范围': () => showDatePicker({ date: new Date(1800, 0), minDate: today() }),
  时间: () => showTimePicker({ title: '请选择服务时间', isRequired: true, minuteTicks: half }),
  日期时间: () =>
    showDateTimePicker({
      title: '请选择面试时间',
      isRequired: true,
      pickMode: 'ymdhm',
      minDateTime: new Date(),
      hourTicks: [8, 9, 10, 11, 14, 15, 16],
      minuteTicks: half,
    }),
  六个滚轮: () => showDateTimePicker({}),
  日期范围: () => showDateRangePicker({ title: '请选择查看时间', isRequired: true }),
  '年月，至今': () => showDateRangePicker({ pickMode: 'ym', allowInfinity: true, range: {} }),
}

export const sections = {
  日期与时间: () => (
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
