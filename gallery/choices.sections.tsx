/*
 * Shows the tiles, filters, labels and pickers for choosing from a list, fed with made-up jobs and
 * people. The data covers awkward cases: loading that fails once, a chosen value that is no longer
 * offered, and a list of thousands. Sections that need state are components with hooks; most tiles
 * are given no value and no controller here. Lists and controllers at the top level outlive a
 * section, while what is made inside one is made anew with each render.
 */
import { useState } from 'react'
import { ValueController } from '#/base/value-controller'
import { showToast } from '#/common/toast'
import { AutoSizeText } from '#/widgets/auto-size-text'
import { BorderTextField } from '#/widgets/border-text-field'
import { PrimaryButton } from '#/widgets/buttons'
import { DropDownMenu } from '#/widgets/drop-down-menu'
import { HorizontalBar } from '#/widgets/horizontal-bar'
import { showKeyedListPicker } from '#/widgets/keyed-list/keyed-list-picker'
import { CheckedLabel } from '#/widgets/labels/checked-label'
import { CheckedLabelGridView } from '#/widgets/labels/checked-label-grid-view'
import { ChoiceMultiLabelTile } from '#/widgets/tiles/choice-multi-label-tile'
import { ChoiceMultiTile } from '#/widgets/tiles/choice-multi-tile'
import { ChoiceSingleLabelTile } from '#/widgets/tiles/choice-single-label-tile'
import { ChoiceSingleTile } from '#/widgets/tiles/choice-single-tile'
import { SwitchTile } from '#/widgets/tiles/switch-tile'
import { TextTile } from '#/widgets/tiles/text-tile'

/**
 * The code is the place in the list, so 保姆 has 0, and a check for a missing code must not treat
 * that as none.
 */
const jobs = '保姆 月嫂 育婴师 护工 钟点工 保洁 家教 管家 司机 陪诊师 做家常菜和川菜的厨师 收纳师'
  .split(' ')
  .map((name, code) => ({ code, name }))

/**
 * Spreading the string gives 40 surnames of one character. Some, such as 单, 解 and 仇, are read
 * differently as surnames than as plain words, which matters to an index by letter.
 */
const surnames = [
  ...'赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦尤许何吕施张孔曹严华金魏陶姜戚谢邹喻曾单解仇',
]
/**
 * Id 11 becomes 卫桂兰: surname 11, then 11 % 10 = 1, then (11 >> 3) % 10 = 1. The names repeat after
 * 80 people, so id 80 is called the same as id 0 and only the id tells them apart.
 */
const people = Array.from({ length: 3000 }, (_, id) => ({
  id,
  name: `${surnames[id % surnames.length]}${[...'秀桂玉凤丽敏静燕红梅'][id % 10]}${[...'英兰珍霞华芳娟艳玲萍'][(id >> 3) % 10]}`,
}))

async function pickPeople(maxSelection?: number) {
  const picked = await showKeyedListPicker({
    items: people,
    selectedItems: people.slice(0, 2),
    namesOf: 'people',
    maxSelection,
  })
  // The text after `??` appears only if the picker gave null or undefined; an empty list joins to
  // an empty text instead.
  showToast(picked?.map(({ name }) => name).join() ?? '没有选择')
}

/** Fails at first. */
function unreliable<T>(items: T) {
  // Each loader has its own flag, set only after the wait. The first call fails after 800 ms and a
  // later one gets the items, even one that started while the first was still waiting.
  let isReady = false
  return async () => {
    await new Promise(resolve => setTimeout(resolve, 800))
    if (isReady) return items
    isReady = true
    throw new Error('offline')
  }
}
/**
 * Made once, outside the component: `Filters` renders again at each pick, and a loader made there
 * would start over with a failure.
 */
const loadJobs = unreliable(jobs)

/**
 * This value is not among the jobs, as when a record still holds a choice that has been withdrawn.
 * Three tiles share the controller, across two sections.
 */
const old = new ValueController({ name: '已停用' })

export const sections = {
  选择行: () => (
    <div className="divide-y divide-line">
      <ChoiceSingleTile
        pickerType="normal"
        label="来源"
        hintText="请选择来源"
        choices={unreliable(jobs)}
        extraActions={<CheckedLabel>+ 添加</CheckedLabel>}
      />
      <ChoiceSingleTile
        pickerType="cupertino"
        label="工种"
        required
        hintText="请选择工种"
        nullValue={jobs[3]}
        choices={unreliable(jobs)}
      />
      <ChoiceSingleTile
        pickerType="cupertino"
        label="原来的工种"
        hintText="请选择工种"
        choices={jobs}
        controller={old}
      />
      <ChoiceSingleTile
        pickerType="keyedlist"
        label="负责人"
        hintText="请选择负责人"
        choices={people}
        namesOf="people"
      />
      <ChoiceSingleTile
        pickerType="bottomSheet"
        label="抬头"
        hintText="请选择抬头"
        choices={jobs.slice(0, 3)}
      />
      <ChoiceMultiTile pickerType="normal" label="语言" hintText="语言" choices={jobs} />
      <ChoiceMultiTile pickerType="keyedlist" label="适用门店" hintText="请选择" choices={jobs} />
      <TextTile label="单价" hintText="请选择等级" />
      <TextTile label="关于我们" onBodyPressed={() => showToast('打开')} />
      <SwitchTile
        falseValue={false}
        tureValue
        valueFormatter={isOn => (isOn ? '在简历显示期望薪资' : '简历不显示期望薪资')}
      />
      <SwitchTile label="密码验证" defaultValue falseValue={0} tureValue={1} />
      <ChoiceSingleTile
        readOnly
        pickerType="normal"
        label="不可更改"
        choices={jobs}
        controller={old}
      />
    </div>
  ),
  标签行: () => (
    <div className="divide-y divide-line">
      <ChoiceSingleLabelTile label="状态" required choices={jobs.slice(0, 5)} />
      <ChoiceSingleLabelTile label="原因" crossAxisCount={2} choices={jobs} controller={old} />
      <ChoiceSingleLabelTile label="民族" pins={jobs.slice(0, 1)} choices={jobs} />
      <ChoiceMultiLabelTile label="岗位" required choices={unreliable(jobs)} />
    </div>
  ),
  筛选: function Filters() {
    // Both menus set this job, but only the first shows it. The second always gets the jobs at
    // places 8 to 10 as selected, whatever is picked.
    const [job, setJob] = useState<(typeof jobs)[number]>()
    // Shared by both bars and the text field. Undefined stands for 全部 and leaves the field empty;
    // a typed text may match none of the choices.
    const [status, setStatus] = useState<string>()
    return (
      <>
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
          <div key={container} className="p-2.5">
            <HorizontalBar
              label="状态"
              container={container}
              choice={status}
              choices={[undefined, '待派单(12)', '未完成(3)', '已完成(1024)', '已取消(0)']}
              choiceFormat={status => status ?? '全部'}
              onChoiceChanged={setStatus}
            />
          </div>
        ))}
        <div className="p-2.5">
          <BorderTextField value={status ?? ''} hintText="自定义金额(元)" onChanged={setStatus} />
        </div>
      </>
    )
  },
  字母索引: () => (
    <div className="grid gap-3 p-4">
      <PrimaryButton className="h-11" onPressed={() => pickPeople(1)}>
        单选
      </PrimaryButton>
      <PrimaryButton className="h-11" onPressed={() => pickPeople()}>
        多选
      </PrimaryButton>
    </div>
  ),
  标签: function Labels() {
    // Starts with 月嫂 and a job that the list does not have. The second grid gets only the first of
    // these, and a change there replaces the whole selection, so the unlisted job can drop out.
    const [selected, setSelected] = useState<readonly object[]>([
      ...jobs.slice(1, 2),
      { name: '已停用的工种' },
    ])
    return (
      <div className="grid gap-6 p-4">
        <CheckedLabelGridView
          canCollapsable
          items={jobs}
          selectedItems={selected}
          extraActions={<CheckedLabel>+ 添加</CheckedLabel>}
          onSelectedItemsChanged={setSelected}
        />
        <CheckedLabelGridView
          reverseCrossAxis
          maxSelection={1}
          items={jobs.slice(0, 2)}
          selectedItems={selected.slice(0, 1)}
          onSelectedItemsChanged={setSelected}
        />
        <AutoSizeText maxLines={2}>{jobs.map(({ name }) => name).join('，')}</AutoSizeText>
      </div>
    )
  },
}
