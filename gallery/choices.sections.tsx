import { useState } from 'react'
import { AutoSizeText } from '#/widgets/auto-size-text'
import { CheckedLabel } from '#/widgets/labels/checked-label'
import { CheckedLabelGridView } from '#/widgets/labels/checked-label-grid-view'

const jobs = '保姆 月嫂 育婴师 护工 钟点工 保洁 家教 管家 司机 陪诊师 做家常菜和川菜的厨师 收纳师'
  .split(' ')
  .map((name, code) => ({ code, name }))

export const sections = {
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
