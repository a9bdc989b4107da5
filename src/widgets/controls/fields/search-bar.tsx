import type { ComponentProps, ReactNode } from 'react'
import { SearchField } from './search-field'

interface SearchBarProps extends ComponentProps<typeof SearchField> {
  /** Stands below the field. */
  children?: ReactNode
}

/** A search field on a band of its own, above a list and its filters. */
export function SearchBar({ children, ...field }: SearchBarProps) {
  return (
    <div className="flex shrink-0 flex-col gap-2 border-line border-b bg-card px-3 py-2">
      <SearchField {...field} />
      {children}
    </div>
  )
}
