import CaretRight from '~icons/ph/caret-right'

/** At the end of a row or a card that leads to another screen. */
export function RowArrow() {
  return <CaretRight className="size-4.5 shrink-0 text-hint" />
}
