import { useNotifier } from '#/base/state/use-notifier'
import { push } from '#/common/navigation/navigator'
import { jobUtils } from '#/common/reference/job-utils'
import { AuntieListItem } from '#/domains/aunties/auntie-list-item'
import { Animal, Constellation } from '#/models/values/personal-values'
import { AuntieStatus } from '#/models/values/statuses'
import { ListRow } from '#/widgets/lists/list-row'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { QuickPicker } from '#/widgets/lists/quick-picker'
import Funnel from '~icons/ph/funnel'
import type { AuntieFilters, AuntieList } from './auntie-list'
import { showAuntiesDrawer } from './aunties-drawer'

const sortTypes = [
  ['updatetime', '更新时间'],
  ['createtime', '录入时间'],
  ['geo', '距离'],
] as const

/** A tab of the register: how it is sorted and filtered, and the aunties. */
export function AuntiesView({ list }: { list: AuntieList }) {
  const { sortType, filters } = useNotifier(list, ({ query }) => query)
  const isFiltered = Object.values(filters).some(chosen => chosen.length > 0)

  function filter(changed: AuntieFilters) {
    void list.refresh({ ...list.query, filters: { ...list.query.filters, ...changed } })
  }

  async function onShowFilter() {
    const changed = await showAuntiesDrawer(list.query.filters)
    if (changed) filter(changed)
  }

  return (
    <div className="flex min-h-0 flex-1 flex-col">
      <div className="flex shrink-0 items-center border-line border-b bg-card">
        <div className="flex flex-1 justify-around">
          {sortTypes.map(([type, name]) => (
            <button
              key={type}
              type="button"
              aria-pressed={type === sortType}
              className={`min-h-11 px-2 ${type === sortType ? 'pointer-events-none text-accent' : ''}`}
              onClick={() => list.refresh({ ...list.query, sortType: type })}
            >
              {name}
            </button>
          ))}
        </div>
        <div className="h-4 w-px bg-line" />
        <button
          type="button"
          className={`flex min-h-11 items-center gap-1 px-2.5 ${isFiltered ? 'text-accent' : ''}`}
          onClick={onShowFilter}
        >
          筛选
          <Funnel className="size-4" />
        </button>
      </div>
      <div className="flex shrink-0 border-line border-b bg-card">
        <QuickPicker
          title="全部岗位"
          choices={jobUtils.periodJobs}
          chosen={filters.jobs}
          className="grow-3"
          onChosen={jobs => filter({ jobs })}
        />
        <QuickPicker
          title="全部状态"
          choices={AuntieStatus.values}
          chosen={filters.statuses}
          className="grow-2 min-w-fit"
          onChosen={statuses => filter({ statuses })}
        />
        <QuickPicker
          title="生肖"
          allText="全部生肖"
          choices={Animal.values}
          chosen={filters.animals}
          className="grow-2 min-w-fit"
          onChosen={animals => filter({ animals })}
        />
        <QuickPicker
          title="星座"
          allText="全部星座"
          choices={Constellation.values}
          chosen={filters.constellations}
          className="grow-2 min-w-fit"
          onChosen={constellations => filter({ constellations })}
        />
      </div>
      <PagedListView list={list}>
        {auntie => (
          <ListRow>
            <AuntieListItem
              auntie={auntie}
              showCreateTime={sortType === 'createtime'}
              onPressed={() => push('/aunties/resume', { unicode: auntie.unicode })}
            />
          </ListRow>
        )}
      </PagedListView>
    </div>
  )
}
