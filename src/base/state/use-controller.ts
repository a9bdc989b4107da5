import { useState } from 'react'
import { useNotifier } from './use-notifier'
import { ValueController } from './value-controller'

/** The controller that a component was given, else one of its own, and the value that it holds. */
export function useController<T>(given: ValueController<T> | undefined) {
  const [own] = useState(() => new ValueController<T>())
  const controller = given ?? own
  return [controller, useNotifier(controller, ({ value }) => value)] as const
}
