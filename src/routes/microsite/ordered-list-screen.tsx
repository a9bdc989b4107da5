import type { ReactElement, ReactNode } from 'react'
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
import { type EntryPageProps, useEntries } from '#/widgets/lists/use-entries'
import Handle from '~icons/ph/list'
import type { Entry } from './entry-editor'

interface OrderedListScreenProps<T> {
  title: string
  load: () => Promise<{ list: T[] }>
  sort: (move: SortRequestContent) => Promise<object>
  editor: (props: EntryPageProps<T>) => ReactElement
  /** An `EntryRow`. */
  children: (entry: T, edit: () => void) => ReactNode
}

/** Entries in the order that the user drags them into. */
export function OrderedListScreen<T extends Entry>({
  title,
  load,
  sort,
  editor,
  children,
}: OrderedListScreenProps<T>) {
  const { loaded, pageProps } = useEntries({
    load: async () => (await load()).list,
    on: ['microsite'],
  })
  const { data: entries, change } = loaded
  const edit = (entry?: T) => pushPage(editor(pageProps(entry)))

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
            onSaved={entries => change(() => entries)}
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
