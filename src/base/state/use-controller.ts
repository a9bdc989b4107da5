import { useState } from 'react'
import { useNotifier } from './use-notifier'
import { ValueController } from './value-controller'

/**
 * The controller that a component was given, else one of its own; the value that it holds, and
 * whether that is required.
 */
export function useController<T>(given: ValueController<T> | undefined) {
  const [own] = useState(() => new ValueController<T>())
  const controller = given ?? own
  const value = useNotifier(controller, ({ value }) => value)
  const isRequired = useNotifier(controller, ({ isRequired }) => isRequired)
  return [controller, value, isRequired] as const
}
