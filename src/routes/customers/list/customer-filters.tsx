import { basicsUtils } from '#/common/reference/basics-utils'
import { jobUtils } from '#/common/reference/job-utils'
import { staffUtils } from '#/common/reference/staff-utils'
import { toggleChoice } from '#/models/values/choice'
import { CustomerStatus } from '#/models/values/statuses'
import { HorizontalBar } from '#/widgets/controls/horizontal-bar'
import { QuickPicker } from '#/widgets/lists/quick-picker'
import { DropDownMenu } from '#/widgets/overlays/drop-down-menu'
import SortDescending from '~icons/ph/sort-descending'
import type { CustomerQuery, StatusCounts } from './customer-list'

interface CustomerFiltersProps {
  query: CustomerQuery
  /** None before the first answer. */
  counts?: StatusCounts
  onChanged: (changed: Partial<CustomerQuery>) => void
}

/** Which customers the list shows, and in which order. */
export function CustomerFilters({ query, counts, onChanged }: CustomerFiltersProps) {
  const { keyword, job, tags, staff, sortType, status } = query
  return (
    <div className="shrink-0 border-line border-b bg-card">
      <div className="flex items-center border-line border-b pl-1.5 max-[359px]:text-xs">
        <QuickPicker
          title="全部需求"
          choices={jobUtils.periodJobs}
          chosen={[job]}
          onChosen={([job]) => onChanged({ job })}
        />
        <DropDownMenu
          title="全部标签"
          items={async () => [undefined, ...(await basicsUtils.customerTags())]}
          selectedItems={tags}
          itemFormatter={tag => tag?.name ?? '全部标签'}
          onItemPicked={tag => onChanged({ tags: tag ? toggleChoice(tags, tag) : [] })}
        />
        <QuickPicker
          title="全部人员"
          choices={staffUtils.allStaffs}
          chosen={[staff]}
          onChosen={([staff]) => onChanged({ staff })}
        />
        <div className="h-4 w-px bg-line" />
        <Sorter sortType={sortType} onChanged={sortType => onChanged({ sortType })} />
      </div>
      <div className="px-3 py-1.5">
        <HorizontalBar
          label="客户状态"
          choices={CustomerStatus.values}
          choice={status}
          // Whoever is searched for may be in another status.
          standsOut={status => !!keyword.trim() && !!counts?.get(status)}
          choiceFormat={status => `${status.name}\n${counts?.get(status) ?? '--'}`}
          onChoiceChanged={status => onChanged({ status })}
        />
      </div>
    </div>
  )
}

type SortType = CustomerQuery['sortType']

function Sorter({
  sortType,
  onChanged,
}: {
  sortType: SortType
  onChanged: (to: SortType) => void
}) {
  const isByUpdate = sortType === 'updatetime'
  return (
    <button
      type="button"
      aria-label={`排序：${isByUpdate ? '刚更新' : '刚创建'}`}
      className="flex min-h-11 shrink-0 items-center px-1.5 active:opacity-60"
      onClick={() => onChanged(isByUpdate ? 'createtime' : 'updatetime')}
    >
      <span className={isByUpdate ? '' : 'text-accent'}>刚创建</span>/
      <span className={isByUpdate ? 'text-accent' : ''}>刚更新</span>
      <SortDescending className="ml-0.5 size-3.5 text-accent" />
    </button>
  )
}
