/*
 * Shows the pickers for dates, times and ranges, once opened by buttons and once behind the tiles
 * of a form. The buttons come from `pickers`, and each shows as a toast what its picker resolved
 * to.
 */
import type { DateRange } from '#/base/date-range'
import { today } from '#/base/dates'
import { ValueController } from '#/base/value-controller'
import { showToast } from '#/common/toast'
import { PrimaryButton } from '#/widgets/buttons'
import { showDatePicker, showDateTimePicker, showTimePicker } from '#/widgets/datetime/date-picker'
import { showDateRangePicker } from '#/widgets/datetime/date-range-picker'
import { ChoiceDateRangeTile } from '#/widgets/tiles/choice-date-range-tile'
import {
  ChoiceDateTile,
  ChoiceDateTimeTile,
  ChoiceTimeTile,
} from '#/widgets/tiles/choice-date-tiles'
import { ChoiceDistrictTile } from '#/widgets/tiles/choice-district-tile'
import { ChoiceAgeRangeTile, ChoiceSalaryRangeTile } from '#/widgets/tiles/choice-range-tiles'

const half = [0, 30]

/**
 * The keys are the labels of the buttons. Each picker is built when its button is pressed, so a
 * limit such as `new Date()` is the moment of opening. One starts at a date in 1800, far before
 * its own minimum.
 */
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

/**
 * Ages from 20 to 60, both included.
 */
const ages = Array.from({ length: 41 }, (_, index) => 20 + index)
/**
 * From 0 to 9500 in steps of 500.
 */
const salaries = Array.from({ length: 20 }, (_, index) => index * 500)
/**
 * Months count from 0, so this is 1 March to 15 April 2021. It is made once, so a changed range
 * outlasts a new render.
 */
const period = new ValueController<DateRange>({
  start: new Date(2021, 2),
  end: new Date(2021, 3, 15),
})

export const sections = {
  日期与范围行: () => (
    <div className="divide-y divide-line">
      <ChoiceDateTile label="预产期" hintText="请输入预产期" minDate={today()} />
      <ChoiceTimeTile label="时间" required hintText="请选择预约服务时间" minuteTicks={half} />
      <ChoiceDateTimeTile label="生效时间" hintText="请选择生效时间" />
      <ChoiceDateRangeTile label="起止时间" maxDate={today()} />
      <ChoiceDateRangeTile
        label="上下户时间"
        required
        pickMode="ymd"
        allowInfinity={false}
        formatString="yyyy年MM月dd日"
        controller={period}
      />
      <ChoiceDateTile readOnly label="不可更改" controller={new ValueController(today())} />
      <ChoiceAgeRangeTile label="年龄要求" hintText="请输入年龄要求" choices={ages} />
      <ChoiceSalaryRangeTile label="月工资范围" hintText="请输入月工资范围" choices={salaries} />
      <ChoiceDistrictTile label="籍贯" hintText="请选择阿姨籍贯" />
    </div>
  ),
  // `JSON.stringify` gives undefined for undefined, which is when the text after `??` appears;
  // null would show as "null". Dates are written in UTC, so midnight in China shows as 16:00 of
  // the day before.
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
