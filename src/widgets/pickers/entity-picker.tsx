import { type ReactNode, useEffect, useRef, useState } from 'react'
import type { Page, Paging } from '#/common/loading/paged-list'
import { usePagedList } from '#/common/loading/use-paged-list'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { SearchField } from '#/widgets/controls/fields/search-field'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { ListRow } from '#/widgets/lists/list-row'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { ConfirmButton } from './confirm-button'

export interface PickingOptions<T> {
  /** 1 closes the picker with the first tap. */
  maxSelection?: number
  /** Those picked before. */
  picked?: readonly T[]
  /** Shows who is picked above the list. */
  showPicked?: boolean
  /** Asked before one more is picked. It tells the user itself why not. */
  canPick?: (item: T) => boolean
}

interface EntityPickerProps<T> extends PickingOptions<T> {
  title: string
  /** Says what can be searched for. */
  hintText: string
  searchesOn?: 'typing' | 'submit'
  /** As that of a `PagedList`. */
  load: (request: Paging & { keyword?: string }, show: (draft: Page<T>) => void) => Promise<Page<T>>
  keyOf: (item: T) => string | undefined
  /** A row of the list. `isPicked` is left out where a single one is picked. */
  row: (item: T, state: { isPicked?: boolean; onPressed: () => void }) => ReactNode
  /** What the square of a picked one holds. */
  square: (item: T) => ReactNode
}

/**
 * Opens a page to pick from a list of the service. Gives those picked, in their order, and nothing
 * when the page was left by the back button.
 */
export function showEntityPicker<T>(props: EntityPickerProps<T>) {
  return pushPage<readonly T[]>(close => <EntityPicker {...props} close={close} />)
}

function EntityPicker<T>({
  title,
  hintText,
  searchesOn = 'typing',
  load,
  keyOf,
  row,
  square,
  maxSelection = Infinity,
  picked: initial = [],
  showPicked = true,
  canPick = () => true,
  close,
}: EntityPickerProps<T> & { close: Close<readonly T[]> }) {
  const list = usePagedList<T, string>({
    load: ({ query, ...paging }, show) => load({ ...paging, keyword: query || undefined }, show),
    keyOf,
    query: '',
  })
  const [changed, setPicked] = useState<readonly T[]>()
  const picked = changed ?? initial
  const isSingle = maxSelection === 1
  const isPicked = (item: T) => picked.some(other => keyOf(other) === keyOf(item))

  function tap(item: T) {
    if (isSingle) close([item])
    else if (isPicked(item)) setPicked(picked.filter(other => keyOf(other) !== keyOf(item)))
    else if (picked.length < maxSelection && canPick(item)) setPicked([...picked, item])
  }

  return (
    <Screen
      header={
        <AppBar
          centerTitle
          title={title}
          actions={
            <ConfirmButton
              count={picked.length}
              max={maxSelection}
              disabled={changed?.length === 0}
              onPressed={() => close(picked)}
            />
          }
        />
      }
    >
      {showPicked && (!isSingle || picked.length > 0) && (
        <PickedStrip picked={picked} keyOf={keyOf} square={square} />
      )}
      <div className="border-line border-b bg-card p-2">
        <SearchField
          hintText={hintText}
          onChanged={searchesOn === 'typing' ? keyword => list.search(keyword) : undefined}
          onSubmitted={keyword => list.refresh(keyword)}
        />
      </div>
      <PagedListView list={list}>
        {item => (
          <ListRow>
            {row(item, {
              isPicked: isSingle ? undefined : isPicked(item),
              onPressed: () => tap(item),
            })}
          </ListRow>
        )}
      </PagedListView>
    </Screen>
  )
}

interface PickedStripProps<T> extends Pick<EntityPickerProps<T>, 'keyOf' | 'square'> {
  picked: readonly T[]
}

/** As high with nobody as with many, so that no pick moves the rows under the finger. */
function PickedStrip<T>({ picked, keyOf, square }: PickedStripProps<T>) {
  const strip = useRef<HTMLDivElement>(null)
  const count = picked.length
  useEffect(() => {
    if (count) strip.current?.scrollTo({ left: strip.current.scrollWidth })
  }, [count])

  const cell = 'relative size-13 shrink-0 overflow-hidden rounded border'
  return (
    <div
      ref={strip}
      className="flex shrink-0 gap-2 overflow-x-auto border-line border-b bg-card p-2"
    >
      {picked.map(item => (
        <div key={keyOf(item)} className={`${cell} border-accent`}>
          {square(item)}
        </div>
      ))}
      {!count && <div className={`${cell} border-hint/50 border-dashed`} />}
    </div>
  )
}
