import { useEffect, useState } from 'react'
import { choiceKey } from '#/models/choice'
import { Wheel } from '../pickers/wheel'

interface ChoiceWheelProps<T> {
  choices: readonly T[]
  /** Where the wheel starts, be it among the choices or not. */
  start?: T
  choiceFormatter: (choice: T) => string
  onChanged: (choice: T) => void
}

/** A wheel of choices, which also reports the one that it starts on. */
export function ChoiceWheel<T>({
  choices,
  start,
  choiceFormatter,
  onChanged,
}: ChoiceWheelProps<T>) {
  const [value, setValue] = useState(
    () => choices.find(choice => choiceKey(choice) === choiceKey(start)) ?? choices[0],
  )
  useEffect(() => {
    if (value !== undefined) onChanged(value)
  }, [value])
  return <Wheel items={choices} value={value} format={choiceFormatter} onChanged={setValue} />
}
