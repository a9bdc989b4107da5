import type { ReactElement } from 'react'
import { pushPage } from '#/common/navigation/navigator'
import { AddText } from '#/widgets/controls/add-text'
import { Tile } from '#/widgets/form/tile'
import { LoadView } from '#/widgets/frame/load-view'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { type EntryPageProps, useEntries } from '#/widgets/lists/use-entries'
import RadioButton from '~icons/ph/radio-button-fill'

interface EntryListProps<Entry> {
  label: string
  first: Entry[]
  /** Asks for them anew, where a save had no answer. */
  load: () => Promise<Entry[]>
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
  const { loaded, pageProps } = useEntries({ load, first, on: ['auntieEntries'] })
  const open = (entry?: Entry) => pushPage(page(pageProps(entry)))

  return (
    <>
      <Tile label={label} suffixIcon={null} suffixHold={false} onPressed={() => open()}>
        <div className="flex min-h-12.5 items-center justify-end pr-3 text-accent">
          <AddText />
        </div>
      </Tile>
      <LoadView loaded={loaded}>
        {entries =>
          entries.map(entry => (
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
          ))
        }
      </LoadView>
    </>
  )
}
