import type { ReactElement, ReactNode } from 'react'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import type { SortRequestContent } from '#/models/api/microsite/entry-content'
import { AddButton } from '#/widgets/controls/bar-buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { EmptyView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { OrderedRows } from '#/widgets/lists/ordered-rows'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import type { Move } from '#/widgets/lists/reorderable'
import Handle from '~icons/ph/list'
import type { Edited, EditorProps, Entry } from './entry-editor'

interface OrderedListScreenProps<T> {
  title: string
  load: () => Promise<{ list: T[] }>
  sort: (move: SortRequestContent) => Promise<object>
  editor: (props: EditorProps<T>) => ReactElement
  /** An `EntryRow`. */
  children: (entry: T, edit: () => void) => ReactNode
}

/** Entries in the order that the user drags them into. Loads once, and takes changes over as they are made. */
export function OrderedListScreen<T extends Entry>({
  title,
  load,
  sort,
  editor,
  children,
}: OrderedListScreenProps<T>) {
  const loadEntries = async () => (await load()).list
  const loaded = useLoad({ load: loadEntries, on: ['microsite'] })
  const { data: entries, change } = loaded

  async function edit(entry?: T) {
    const loadEntry = entry && (async () => (await loadEntries()).find(({ id }) => id === entry.id))
    const edited = await pushPage<Edited<T>>(close => editor({ entry, loadEntry, close }))
    if (!edited) return
    const now = edited === 'deleted' ? [] : [edited]
    change(entries =>
      entry
        ? entries.flatMap(other => (other.id === entry.id ? now : other))
        : [...entries, ...now],
    )
  }

  const saveMove = ({ moved, target, before }: Move<T>) =>
    sort({ id: moved.id, isBefore: before, offsetId: target.id })

  const addButton = <AddButton label="添加" onPressed={() => edit()} />
  return (
    <Screen header={<AppBar centerTitle title={title} actions={addButton} />}>
      {!entries ? (
        <ReloadableView loaded={loaded} />
      ) : entries.length ? (
        <CardStack>
          <OrderedRows
            rows={entries}
            keyOf={({ id }) => id}
            save={saveMove}
            onChanged={entries => change(() => entries)}
          >
            {entry => children(entry, () => edit(entry))}
          </OrderedRows>
        </CardStack>
      ) : (
        <EmptyView />
      )}
    </Screen>
  )
}

/** The ground of a row, with the sign that it can be dragged. */
export function EntryRow({ children }: { children: ReactNode }) {
  return (
    <div className="relative flex items-center gap-3 bg-card px-3 py-2.5">
      {children}
      <Handle className="ml-auto size-5 shrink-0 text-hint" />
    </div>
  )
}
