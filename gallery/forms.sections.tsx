/*
 * Shows the form rows, choice tiles, label tiles and filter bars of the app side by side in their
 * different settings. The tiles keep nothing here themselves: each is bound to a controller in
 * `values`, made once when the module loads, so two tiles with the same controller show and change
 * one value. Choices come from the fixed arrays `jobs` and `people`, or from `loadJobs`, which
 * alternates between failing and answering. Only the filter section is a component with state of
 * its own, which starts anew whenever it is mounted.
 */
import { useState } from 'react'
import type { DateRange } from '#/base/dates/date-range'
import { today } from '#/base/dates/dates'
import { ValueController } from '#/base/state/value-controller'
import { showToast } from '#/common/navigation/toast'
import { ChoiceAgeRangeTile, ChoiceSalaryRangeTile } from '#/domains/people/range-tiles'
import type { DistrictsPickerValue } from '#/models/places/district'
import type { AgeRange, SalaryRange } from '#/models/values/age-salary-ranges'
import type { Time } from '#/models/values/time'
import { CheckedLabel } from '#/widgets/controls/checked-label'
import { HorizontalBar } from '#/widgets/controls/horizontal-bar'
import { ChoiceDateRangeTile } from '#/widgets/form/choices/choice-date-range-tile'
import {
  ChoiceDateTile,
  ChoiceDateTimeTile,
  ChoiceTimeTile,
} from '#/widgets/form/choices/choice-date-tiles'
import { ChoiceDistrictTile } from '#/widgets/form/choices/choice-district-tile'
import { ChoiceMultiLabelTile } from '#/widgets/form/choices/choice-multi-label-tile'
import { ChoiceMultiTile } from '#/widgets/form/choices/choice-multi-tile'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { DoubleInputTile, IntInputTile, StringInputTile } from '#/widgets/form/inputs/input-tile'
import { SwitchTile } from '#/widgets/form/switch-tile'
import { TextTile } from '#/widgets/form/text-tile'
import { DropDownMenu } from '#/widgets/overlays/drop-down-menu'

/**
 * The names are split at the spaces and the position becomes the code, so 保姆 is 0, 护工 is 3 and 收纳师
 * is 11. A name must not contain a space, and a name put in the middle shifts the codes after it
 * and what the slices below select.
 */
const jobs = '保姆 月嫂 育婴师 护工 钟点工 保洁 家教 管家 司机 陪诊师 做家常菜和川菜的厨师 收纳师'
  .split(' ')
  .map((name, code) => ({ code, name }))

/**
 * Each id picks one character from each of three strings by its remainder. Their lengths 40, 11
 * and 13 share no factor, so a combination first returns after 40 × 11 × 13 = 5720 ids and the
 * 3000 names all differ. Id 0 gives 赵秀英, id 40 gives 赵 again but with 燕 (40 % 11 = 7) and 兰 (40 %
 * 13 = 1).
 */
const people = Array.from({ length: 3000 }, (_, id) => {
  const [surname, first, last] = [
    '赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦尤许何吕施张孔曹严华金魏陶姜戚谢邹喻曾单解仇',
    '秀桂玉凤丽敏静燕红梅春',
    '英兰珍霞华芳娟艳玲萍云琴莉',
  ].map(names => names[id % names.length])
  return { id, name: `${surname}${first}${last}` }
})

/** Fails at first. */
async function loadJobs() {
  // Holds the caller in its loading state for 800 ms, before a failure as well as before an
  // answer.
  await new Promise(resolve => setTimeout(resolve, 800))
  // The flag flips before it is tested: call 1 makes it true and throws, call 2 makes it false and
  // returns the jobs, call 3 throws again. All tiles that load share the flag, so a failure in one
  // lets the next load in another succeed.
  isOnline = !isOnline
  if (isOnline) throw new Error('offline')
  return jobs
}
/**
 * Declared below its function, which works because `loadJobs` is called only after the module has
 * run; a call while the module loads, above this line, would throw.
 */
let isOnline = false

/**
 * Taken from the array, so a property added to its entries reaches the controllers and tiles
 * without a second declaration.
 */
type Job = (typeof jobs)[number]
type Person = (typeof people)[number]
/**
 * Goes in as the second argument, which is why a required controller without a first value is
 * given `undefined` before it.
 */
const required = { isRequired: true }

/**
 * A type argument is written where there is no first value to infer it from. `many` starts with
 * ten of the twelve jobs, codes 2 to 11. Months count from zero in `Date`, so `period` runs from 1
 * March to 15 April 2021.
 */
const values = {
  name: new ValueController('王秀英', required),
  limited: new ValueController<string>(),
  count: new ValueController<number>(),
  amount: new ValueController<number>(),
  remark: new ValueController<string>(),
  isShown: new ValueController<boolean>(),
  source: new ValueController<Job>(),
  job: new ValueController<Job>(undefined, required),
  title: new ValueController<Job>(),
  owner: new ValueController<Person>(),
  recipients: new ValueController<Person[]>(),
  birthplace: new ValueController<DistrictsPickerValue>(),
  due: new ValueController<Date>(),
  time: new ValueController<Time>(undefined, required),
  interview: new ValueController<Date>(),
  moment: new ValueController<Date>(),
  months: new ValueController<DateRange>(),
  age: new ValueController<AgeRange>(),
  salary: new ValueController<SalaryRange>(),
  status: new ValueController<Job>(undefined, required),
  nationality: new ValueController<Job>(),
  jobs: new ValueController<Job[]>(undefined, required),
  /** No longer among the choices. */
  old: new ValueController({ name: '已停用' }),
  many: new ValueController(jobs.slice(2)),
  period: new ValueController<DateRange>(
    { start: new Date(2021, 2), end: new Date(2021, 3, 15) },
    required,
  ),
}

/**
 * Taken once, when the module loads, so the limits of the date tiles stay the same from render to
 * render, even past midnight. It is the earliest day for `due` and `interview` and the latest for
 * `months`.
 */
const openedOn = today()

/**
 * The gallery merges these keys with those of the other section files into one object and uses
 * them as titles, so a key that another file has too would replace or be replaced by it.
 */
export const sections = {
  // The first row and the read-only one share `values.name`, so an edit above shows below.
  // `isShown` starts without a value, which the formatter would word like `false`.
  输入行: () => (
    <div className="divide-y divide-line">
      <StringInputTile label="姓名" hintText="请输入姓名" controller={values.name} />
      <StringInputTile
        label="很长很长很长的标签"
        hintText="限二十个字"
        maxLength={20}
        controller={values.limited}
      />
      <IntInputTile label="数量" hintText="请输入数量" controller={values.count} />
      <DoubleInputTile
        label="金额"
        hintText="请输入金额"
        suffixIcon="元"
        controller={values.amount}
      />
      <StringInputTile
        label="备注"
        hintText="请输入备注"
        keyboardType="multiline"
        maxLength={100}
        controller={values.remark}
      />
      <StringInputTile label="不可更改" readOnly controller={values.name} />
      <TextTile label="单价" hintText="请选择等级" />
      <TextTile label="关于我们" onBodyPressed={() => showToast('打开')} />
      <SwitchTile
        falseValue={false}
        tureValue
        valueFormatter={isOn => (isOn ? '在简历显示期望薪资' : '简历不显示期望薪资')}
        controller={values.isShown}
      />
    </div>
  ),
  // `choices` takes an array or a function that loads one; the first two rows load, and so meet
  // the failure of `loadJobs`. `values.old` holds an entry that is not in `jobs`, to show a tile
  // whose value cannot be found among its choices, once editable and once read-only.
  选择行: () => (
    <div className="divide-y divide-line">
      <ChoiceSingleTile
        pickerType="normal"
        label="来源"
        hintText="请选择来源"
        choices={loadJobs}
        extraActions={<CheckedLabel>+ 添加</CheckedLabel>}
        controller={values.source}
      />
      <ChoiceSingleTile
        pickerType="cupertino"
        label="工种"
        hintText="请选择工种"
        nullValue={jobs[3]}
        controller={values.job}
        choices={loadJobs}
      />
      <ChoiceSingleTile
        pickerType="cupertino"
        label="原来的工种"
        hintText="请选择工种"
        choices={jobs}
        controller={values.old}
      />
      <ChoiceSingleTile
        pickerType="bottomSheet"
        label="抬头"
        hintText="请选择抬头"
        choices={jobs.slice(0, 3)}
        controller={values.title}
      />
      <ChoiceSingleTile
        pickerType="keyedlist"
        label="负责人"
        controller={values.owner}
        hintText="请选择负责人"
        choices={people}
        namesOf="people"
      />
      <ChoiceMultiTile
        pickerType="keyedlist"
        label="收信人"
        controller={values.recipients}
        hintText="请选择"
        choices={people}
        namesOf="people"
      />
      <ChoiceMultiTile
        pickerType="normal"
        label="语言"
        hintText="请选择语言"
        choices={jobs}
        controller={values.many}
      />
      <ChoiceDistrictTile label="籍贯" hintText="请选择阿姨籍贯" controller={values.birthplace} />
      <ChoiceSingleTile
        readOnly
        pickerType="normal"
        label="不可更改"
        choices={jobs}
        controller={values.old}
      />
    </div>
  ),
  // The ticks of the interview leave out noon: seven hours with two minutes each make 14 times a
  // day, from 8:00 to 11:30 and from 14:00 to 16:30.
  日期和范围行: () => (
    <div className="divide-y divide-line">
      <ChoiceDateTile
        label="预产期"
        hintText="请输入预产期"
        minDate={openedOn}
        controller={values.due}
      />
      <ChoiceTimeTile
        label="时间"
        hintText="请选择预约服务时间"
        minuteTicks={[0, 15, 30, 45]}
        controller={values.time}
      />
      <ChoiceDateTimeTile
        label="面试时间"
        hintText="请选择面试时间"
        pickMode="ymdhm"
        minDateTime={openedOn}
        hourTicks={[8, 9, 10, 11, 14, 15, 16]}
        minuteTicks={[0, 30]}
        controller={values.interview}
      />
      <ChoiceDateTimeTile label="生效时间" hintText="请选择生效时间" controller={values.moment} />
      <ChoiceDateRangeTile
        label="起止时间"
        pickMode="ym"
        maxDate={openedOn}
        controller={values.months}
      />
      <ChoiceDateRangeTile
        label="上下户时间"
        pickMode="ymd"
        allowInfinity={false}
        formatString="yyyy年MM月dd日"
        controller={values.period}
      />
      <ChoiceAgeRangeTile label="年龄要求" hintText="请输入年龄要求" controller={values.age} />
      <ChoiceSalaryRangeTile
        label="月工资范围"
        hintText="请输入月工资范围"
        controller={values.salary}
      />
    </div>
  ),
  // The slices give the first tile codes 0 to 4 and the second 7 to 11. The second is bound to
  // `values.old`, so a pick here also changes the two rows for it among the choice rows.
  标签行: () => (
    <div className="divide-y divide-line">
      <ChoiceSingleLabelTile label="状态" choices={jobs.slice(0, 5)} controller={values.status} />
      <ChoiceSingleLabelTile
        label="原因"
        crossAxisCount={2}
        choices={jobs.slice(7)}
        controller={values.old}
      />
      <ChoiceSingleLabelTile
        label="民族"
        pins={jobs.slice(0, 1)}
        choices={jobs}
        controller={values.nationality}
      />
      <ChoiceMultiLabelTile
        label="岗位"
        choices={loadJobs}
        extraActions={<CheckedLabel>+ 添加</CheckedLabel>}
        controller={values.jobs}
      />
    </div>
  ),
  // Both menus set the same `job`, but only the first shows it; the second keeps codes 8 to 10
  // selected whatever is picked. `loadJobs` returns the very objects of `jobs`, so a pick from
  // either menu is an entry of the first.
  筛选: function Filters() {
    const [job, setJob] = useState<(typeof jobs)[number]>()
    // `undefined` is a choice of its own, which the bars word as 全部. Both bars read and set this
    // one state, so a pick in one moves the other.
    const [status, setStatus] = useState<string>()
    return (
      <div className="grid grid-cols-1 gap-2.5">
        <div className="flex border-line border-b bg-card">
          <DropDownMenu
            title="服务人员类型"
            items={jobs}
            selectedItems={job ? [job] : []}
            onItemPicked={setJob}
          />
          <DropDownMenu
            title="门店"
            items={loadJobs}
            selectedItems={jobs.slice(8, 11)}
            onItemPicked={setJob}
          />
        </div>
        {(['row', 'listview'] as const).map(container => (
          <HorizontalBar
            key={container}
            label="状态"
            container={container}
            choice={status}
            choices={[undefined, '待派单(12)', '未完成(3)', '已完成(1024)', '已取消(0)']}
            choiceFormat={status => status ?? '全部'}
            onChoiceChanged={setStatus}
          />
        ))}
      </div>
    )
  },
}
