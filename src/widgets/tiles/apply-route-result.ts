import type { ValueController } from '#/base/value-controller'
import type { RouteResult } from '#/models/route-result'

/** Takes over what a picker gave. The screen hears of every choice, also of the same one again. */
export function applyRouteResult<T>(
  result: RouteResult<T | undefined> | undefined,
  controller: ValueController<T>,
  onValueChanged?: (value: T | undefined) => void,
) {
  if (!result || result.action === 'cancel') return
  controller.value = result.action === 'confirm' ? result.data : undefined
  onValueChanged?.(controller.value)
}
