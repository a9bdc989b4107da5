import type { FocusEvent } from 'react'
import { secondTapPause } from './second-tap-pause'

/**
 * For `onFocus` of a field with a number: a tap puts the caret in front of it, and the next digits
 * would make it a larger one. Selected, they replace it.
 */
export function selectContent({
  currentTarget: field,
}: FocusEvent<HTMLInputElement | HTMLTextAreaElement>) {
  let first: number | undefined

  // WebKit sets the caret only now, and a second tap does so everywhere.
  function selectAgain({ timeStamp }: Event) {
    first ??= timeStamp
    if (timeStamp < first + secondTapPause) field.select()
    else field.removeEventListener('click', selectAgain)
  }

  field.select()
  field.addEventListener('click', selectAgain)
}
