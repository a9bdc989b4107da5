import type { FocusEvent } from 'react'

/**
 * For `onFocus` of a field with a number: a tap puts the caret in front of it, and the next digits
 * would make it a larger one. Selected, they replace it.
 */
export function selectContent({
  currentTarget: field,
}: FocusEvent<HTMLInputElement | HTMLTextAreaElement>) {
  field.select()
  // WebKit sets the caret only now.
  field.addEventListener('mouseup', event => event.preventDefault(), { once: true })
}
