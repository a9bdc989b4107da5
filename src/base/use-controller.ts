import { useState } from 'react'
import { ValueController } from './value-controller'

/** The controller that a component was given, else one of its own. */
export function useController<T>(given: ValueController<T> | undefined): ValueController<T> {
  const [own] = useState(() => new ValueController<T>())
  return given ?? own
}
