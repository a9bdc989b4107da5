import { useNotifier } from '#/base/state/use-notifier'
import type { Place } from '#/platform/maps/map-provider'
import { LoadingRow, PagedListView } from '#/widgets/lists/paged-list-view'
import MapPin from '~icons/ph/map-pin-fill'
import type { PlaceSearch } from './place-search'

interface PlaceListProps {
  search: PlaceSearch
  onPicked: (place: Place) => void
}

export function PlaceList({ search, onPicked }: PlaceListProps) {
  const isStarted = useNotifier(search, ({ isStarted }) => isStarted)
  const { rows, busy } = useNotifier(search.places, ({ state }) => state)
  if (!isStarted || busy === 'searching') return <LoadingRow />
  return (
    <PagedListView list={search.places}>
      {place => (
        <button
          type="button"
          className="flex w-full items-center gap-2 border-line border-b px-4 py-2.5 text-left active:bg-hint/10"
          onClick={() => onPicked(place)}
        >
          <span className="flex min-w-0 flex-1 flex-col gap-0.5">
            <span className="text-base">{place.title}</span>
            <span className="text-hint">{place.address}</span>
          </span>
          {place === rows[0] && <MapPin className="size-5.5 shrink-0 text-link" />}
        </button>
      )}
    </PagedListView>
  )
}
