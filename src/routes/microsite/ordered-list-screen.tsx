import type { ReactElement, ReactNode } from 'react'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import type { SortRequestContent } from '#/models/api/microsite/entry-content'
import { AddButton } from '#/widgets/controls/bar-buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { EmptyView, LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { type Move, Reorderable } from '#/widgets/lists/reorderable'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import Handle from '~icons/ph/list'
import type { Edited, EditorProps, Entry } from './entry-editor'

interface OrderedListScreenProps<T> {
  title: string
  /** Names the gestures, which no row shows. */
  hint: string
  load: () => Promise<{ list: T[] }>
  sort: (move: SortRequestContent) => Promise<object>
  editor: (props: EditorProps<T>) => ReactElement
  /** An `OrderedRow`. */
  children: (entry: T, edit: () => void) => ReactNode
}

/** Entries in the order that the user drags them into. Loads once, and takes changes over as they are made. */
export function OrderedListScreen<T extends Entry>({
  title,
  hint,
  load,
  sort,
  editor,
  children,
}: OrderedListScreenProps<T>) {
  const loaded = useLoad({ load: async () => (await load()).list })
  const { change } = loaded

  async function edit(entry?: T) {
    const edited = await pushPage<Edited<T>>(close => editor({ entry, close }))
    if (!edited) return
    const now = edited === 'deleted' ? [] : [edited]
    change(entries =>
      entry
        ? entries.flatMap(other => (other.id === entry.id ? now : other))
        : [...entries, ...now],
    )
  }

  async function reorder({ items, moved, target, before }: Move<T>, former: T[]) {
    change(() => items)
    const call = sort({ id: moved.id, sorttype: before, offsetId: target.id })
    if (await runWithOverlay('正在保存排序', call)) showToast('排序成功')
    else change(() => former)
  }

  const addButton = <AddButton label="添加" onPressed={() => edit()} />
  return (
    <Screen header={<AppBar plain centerTitle title={title} actions={addButton} />}>
      <LoadView loaded={loaded}>
        {entries =>
          entries.length ? (
            <CardStack>
              <Reorderable
                items={entries}
                keyOf={({ id }) => id}
                className="divide-y divide-line rounded-card"
                onReorder={move => reorder(move, entries)}
              >
                {entry => children(entry, () => edit(entry))}
              </Reorderable>
              <p className="pointer-fine:hidden text-center text-hint text-xs">{hint}</p>
            </CardStack>
          ) : (
            <EmptyView />
          )
        }
      </LoadView>
    </Screen>
  )
}

/** The ground of a row, with the sign that it can be dragged. */
export function OrderedRow({ children }: { children: ReactNode }) {
  return (
    <div className="relative flex items-center gap-3 bg-card px-3 py-2.5">
      {children}
      <Handle className="ml-auto size-5 shrink-0 text-hint" />
    </div>
  )
}
