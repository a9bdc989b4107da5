import { createContext, type ReactElement, use } from 'react'
import type { StackEntry } from '#/base/page-stack'

export const EntryContext = createContext<StackEntry<ReactElement> | undefined>(undefined)

/** The page, popup or dialog that a component stands on, which it closes with its result. */
export function useEntry() {
  const entry = use(EntryContext)
  if (!entry) throw new Error('Only components on the page stack have an entry')
  return entry
}
