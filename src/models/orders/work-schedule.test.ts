/*
 * Checks where a visit lies on the timeline and which times it shows, also before 6 o'clock and
 * past midnight.
 */
import { expect, test } from 'vitest'
import { placeOnTimeline, spanOf } from './work-schedule'

test.each([
  ['09:30', 1.5, [3.5, 1.5], '09:30-11:00'],
  ['05:00', 2, [0, 2], '05:00-07:00'],
  ['08:00', undefined, [2, 2], '08:00'],
  ['21:00', 246 / 60, [15, 4.1], '21:00-01:06'],
])('a visit at %s for %s hours has its place and its times', (start, hours, place, span) => {
  const item = { startTime: new Date(`2024-03-09T${start}`), hours }
  const { left, width } = placeOnTimeline(item)
  // Times the 16 hours shown, shares become hours: 09:30 lies 3.5 after 6 o'clock.
  expect([left * 16, width * 16]).toEqual(place)
  expect(spanOf(item).join('-')).toBe(span)
})
