import { useState } from 'react'
import { showToast } from '#/common/toast'
import { AutoSizeText } from '#/widgets/auto-size-text'
import { PrimaryButton } from '#/widgets/buttons'
import { showKeyedListPicker } from '#/widgets/keyed-list/keyed-list-picker'
import { CheckedLabel } from '#/widgets/labels/checked-label'
import { CheckedLabelGridView } from '#/widgets/labels/checked-label-grid-view'

const jobs = '保姆 月嫂 育婴师 护工 钟点工 保洁 家教 管家 司机 陪诊师 做家常菜和川菜的厨师 收纳师'
  .split(' ')
  .map((name, code) => ({ code, name }))

const surnames = [
  ...'赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦尤许何吕施张孔曹严华金魏陶姜戚谢邹喻曾单解仇',
]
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
  showToast(picked?.map(({ name }) => name).join() ?? '没有选择')
}

export const sections = {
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
