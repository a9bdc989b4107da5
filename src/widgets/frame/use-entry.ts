import { createContext, type ReactElement, use } from 'react'
import type { StackEntry } from '#/base/state/page-stack'

type Entry = Omit<StackEntry<ReactElement>, 'close'> & { close: () => void }

export const EntryContext = createContext<Entry | undefined>(undefined)

/**
 * The page, popup or dialog that a component stands on. It closes without a result here: who has
 * one to give gets `close` from whoever opens it.
 */
export function useEntry() {
  const entry = use(EntryContext)
  if (!entry) throw new Error('Only components on the page stack have an entry')
  return entry
}
