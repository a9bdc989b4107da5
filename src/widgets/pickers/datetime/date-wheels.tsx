import { useLayoutEffect, useState } from 'react'
import { equals } from '#/base/equals'
import { Wheel } from '#/widgets/pickers/wheel'
import {
  type DateScale,
  dateOf,
  type Fields,
  fieldsFor,
  itemsBehind,
  openEnd,
  turn,
  wheelsOf,
  within,
} from './date-scale'

interface DateWheelsProps extends DateScale {
  value: Date | undefined
  /** Gets nothing for the open end. What has no wheel is at its lowest. */
  onChanged: (date: Date | undefined) => void
  itemExtent?: number
}

/**
 * Wheels side by side for a date, a time or both. They turn by themselves only when `value` changes,
 * or when a bound moves past them, which `onChanged` then hears of.
 */
export function DateWheels({ value, onChanged, itemExtent, ...scale }: DateWheelsProps) {
  const [state, setState] = useState(() => ({
    given: value,
    reported: value,
    fields: fieldsFor(value, scale),
  }))
  let held = state.fields
  if (!equals(state.given, value)) {
    // A wheel can stand on a year although there is no date: what was reported says less.
    if (!equals(state.reported, value)) held = fieldsFor(value, scale)
    setState({ given: value, reported: value, fields: held })
  }
  const fields = within(held, scale)
  const wheels = wheelsOf(scale.pickMode)

  function report(turned: Fields) {
    const reported = dateOf(turned.slice(0, (wheels.at(-1) as number) + 1))
    setState({ given: value, reported, fields: turned })
    onChanged(reported)
  }

  useLayoutEffect(() => {
    if (!equals(fields, held)) report(fields)
  })

  return (
    <div className="flex min-h-0 min-w-0 flex-1">
      {wheels.map(wheel => (
        <Wheel
          key={wheel}
          label={names[wheel]}
          items={itemsBehind(fields.slice(0, wheel), scale)}
          value={fields[wheel]}
          format={formats[wheel]}
          isLooping={wheel > 2}
          itemExtent={itemExtent}
          onChanged={item => report(turn(fields, wheel, item, scale))}
        />
      ))}
    </div>
  )
}

const names = [...'年月日时分秒']
const formats = names.map(
  name => (item: number) => (item === openEnd ? '至今' : String(item).padStart(2, '0') + name),
)
