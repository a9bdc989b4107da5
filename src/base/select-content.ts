import type { FocusEvent } from 'react'
import { secondTapPause } from './second-tap-pause'

/** The field that the user was typing into when another app came in front: it gets the focus back. */
let kept: Element | null = null
addEventListener('blur', () => {
  kept = document.activeElement
})

/**
 * For `onFocus` of a field with a number: a tap puts the caret in front of it, and the next digits
 * would make it a larger one. Selected, they replace it.
 */
export function selectContent({
  currentTarget: field,
  timeStamp: start,
}: FocusEvent<HTMLInputElement | HTMLTextAreaElement>) {
  const isBack = field === kept
  kept = null
  if (isBack) return

  // On older iPhones `select()` only puts the caret at the end.
  const selectAll = () => field.setSelectionRange(0, field.value.length)

  // WebKit sets the caret only right after the click, and a second tap does so everywhere.
  function selectAgain({ timeStamp }: Event) {
    if (timeStamp < start + secondTapPause) setTimeout(selectAll)
    else field.removeEventListener('click', selectAgain)
  }

  selectAll()
  field.addEventListener('click', selectAgain)
}
