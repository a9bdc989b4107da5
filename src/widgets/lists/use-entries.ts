import type { Topic } from '#/api/client/changes'
import { useLoad } from '#/common/loading/use-load'

/** What the page of one entry gets. */
export interface EntryPageProps<Entry> {
  /** None for a new one. */
  entry?: Entry
  /** Gives it as it is stored by now, if it still is. */
  loadEntry?: () => Promise<Entry | undefined>
  onSaved: (entry: Entry) => void
  onDeleted: () => void
}

interface EntriesOptions<Entry> {
  load: () => Promise<Entry[]>
  /** Those that are here already. */
  first?: Entry[]
  on: readonly Topic[]
}

/** Entries that are added, changed and deleted one by one, on a page that gets its `pageProps`. */
export function useEntries<Entry extends { readonly id?: number }>(options: EntriesOptions<Entry>) {
  const loaded = useLoad(options)
  const { change } = loaded

  function pageProps(entry?: Entry): EntryPageProps<Entry> {
    const isIt = ({ id }: Entry) => id === entry?.id
    return {
      entry,
      loadEntry: entry && (async () => (await options.load()).find(isIt)),
      onSaved: saved =>
        change(all => (entry ? all.map(old => (isIt(old) ? saved : old)) : [...all, saved])),
      onDeleted: () => change(all => all.filter(old => !isIt(old))),
    }
  }

  return { loaded, pageProps }
}
