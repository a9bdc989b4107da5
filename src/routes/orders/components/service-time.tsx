import { addDays, format, today } from '#/base/dates/dates'
import { range } from '#/base/numbers'
import { useToday } from '#/common/clock/use-clock'
import { ChoiceDateTimeTile } from '#/widgets/form/choices/choice-date-tiles'
import type { ChoiceTileProps } from '#/widgets/form/choices/choice-tile'

export const halfHours = [0, 30]

/** When a visit may begin: in half hours from 6 to 22 o'clock, and from yesterday on. */
export function serviceTimeLimits(day = today()) {
  const minDateTime = addDays(day, -1)
  minDateTime.setHours(6)
  return {
    pickMode: 'ymdhm',
    minDateTime,
    hourTicks: range(6, 22),
    minuteTicks: halfHours,
  } as const
}

export const serviceTimeText = <D extends Date | undefined>(time: D) =>
  format(time, 'yyyy年MM月dd日 HH点mm分')

/** A row for when a visit begins. */
export function ServiceTimeTile(tile: ChoiceTileProps<Date>) {
  return (
    <ChoiceDateTimeTile
      // On a narrow phone it breaks between day and time, not behind the hour.
      valueFormatter={time => <span className="break-keep">{serviceTimeText(time)}</span>}
      {...serviceTimeLimits(useToday())}
      {...tile}
    />
  )
}
