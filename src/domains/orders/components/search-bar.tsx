import type { ComponentProps } from 'react'
import { SearchField } from '#/widgets/controls/search-field'

/** A search field on a band of its own, above the filters of a list. */
export function SearchBar(field: ComponentProps<typeof SearchField>) {
  return (
    <div className="shrink-0 border-line border-b bg-card px-3 py-2">
      <SearchField {...field} />
    </div>
  )
}
