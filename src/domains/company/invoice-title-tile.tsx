import type { StoreInfoResponseContent, TitleItem } from '#/models/api/company/store-content'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import type { ChoiceTileProps } from '#/widgets/form/choices/choice-tile'

/** The choice of a store that uses none of its own titles. */
const companyTitle: TitleItem = { id: 0, title: '使用公司抬头' }

/** What a store can be invoiced as, and the one that it has set; none where it has no titles of its own. */
export function invoiceTitles(store: StoreInfoResponseContent | undefined) {
  const titles = store?.titles?.length ? [companyTitle, ...store.titles] : []
  return { titles, title: titles.find(({ id }) => id === store?.titleId) }
}

interface InvoiceTitleTileProps extends ChoiceTileProps<TitleItem> {
  titles: readonly TitleItem[]
  /** The company's title is grey in the row, as it is among the choices. */
  dimsCompanyTitle?: boolean
}

/** A row to choose in whose name an invoice is written. */
export function InvoiceTitleTile({ titles, dimsCompanyTitle, ...tile }: InvoiceTitleTileProps) {
  return (
    <ChoiceSingleTile
      {...tile}
      pickerType="bottomSheet"
      choices={titles}
      choiceFormatter={({ title = '' }) => title}
      valueFormatter={({ id, title }) => (
        <span className={dimsCompanyTitle && id === companyTitle.id ? 'text-hint' : ''}>
          {title}
        </span>
      )}
      choiceBuilder={({ id, title, taxId }) => (
        <span className={`text-base ${id === companyTitle.id ? 'text-hint' : ''}`}>
          {title}
          {taxId?.trim() && <span className="block text-hint">{taxId}</span>}
        </span>
      )}
    />
  )
}
