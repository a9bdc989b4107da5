import type { ReactElement } from 'react'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import { AddText } from '#/widgets/controls/add-text'
import { Tile } from '#/widgets/form/tile'
import { RowArrow } from '#/widgets/icons/row-arrow'
import RadioButton from '~icons/ph/radio-button-fill'

/** What the page of one entry gets. It may have been left by the time that it reports. */
export interface EntryPageProps<Entry> {
  /** None for a new one. */
  entry?: Entry
  onSaved: (entry: Entry) => void
  onDeleted: () => void
}

interface EntryListProps<Entry> {
  label: string
  first: readonly Entry[]
  /** Asks for them anew, where a save had no answer. */
  load: () => Promise<readonly Entry[]>
  text: (entry: Entry) => string
  page: (props: EntryPageProps<Entry>) => ReactElement
}

/** Rows of a form for entries that are saved one by one, each on a page of its own. */
export function EntryList<Entry extends { readonly id?: number }>({
  label,
  first,
  load,
  text,
  page,
}: EntryListProps<Entry>) {
  const { data: entries = [], change } = useLoad({ load, first, on: ['auntieEntries'] })

  function open(entry?: Entry) {
    const isIt = ({ id }: Entry) => id === entry?.id
    const onSaved = (saved: Entry) =>
      change(all => (entry ? all.map(old => (isIt(old) ? saved : old)) : [...all, saved]))
    const onDeleted = () => change(all => all.filter(old => !isIt(old)))
    void pushPage(page({ entry, onSaved, onDeleted }))
  }

  return (
    <>
      <Tile label={label} suffixIcon={null} suffixHold={false} onPressed={() => open()}>
        <div className="flex min-h-12.5 items-center justify-end pr-3 text-accent">
          <AddText />
        </div>
      </Tile>
      {entries.map(entry => (
        <button
          key={entry.id}
          type="button"
          className="flex min-h-12.5 w-full items-center gap-2 px-3 py-2 text-left active:bg-hint/10"
          onClick={() => open(entry)}
        >
          <RadioButton className="size-4 shrink-0 text-accent" />
          <span className="min-w-0 flex-1 whitespace-pre-line leading-relaxed [overflow-wrap:anywhere]">
            {text(entry)}
          </span>
          <RowArrow />
        </button>
      ))}
    </>
  )
}
