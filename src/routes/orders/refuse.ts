import { changes } from '#/api/client/changes'
import { showToast } from '#/common/navigation/toast'

/** For what a colleague has changed meanwhile: the screens below do not know of it either. */
export function refuse(text: string) {
  showToast(text)
  changes.announce('orders')
  return false
}
