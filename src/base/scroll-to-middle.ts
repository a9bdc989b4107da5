/**
 * The `ref` of what is chosen in a `relative` row that scrolls sideways. Not `scrollIntoView`,
 * which would also move whatever scrolls around the row.
 */
export function scrollToMiddle(chosen: HTMLElement | null) {
  const row = chosen?.parentElement
  if (row) row.scrollTo({ left: chosen.offsetLeft + (chosen.offsetWidth - row.clientWidth) / 2 })
}
