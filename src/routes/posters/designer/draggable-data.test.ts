import { expect, test } from 'vitest'
import { follow, layOut, newText } from './draggable-data'

const layout = layOut({ width: 1080, height: 1920 }, { width: 360, height: 560 })
const degrees = Math.PI / 180

test('a poster keeps the shape of its background', () => {
  expect(layout).toEqual({ width: 315, height: 560, ratio: 0.56 })
})

test.each([
  { from: 0, by: 9, to: 0 },
  { from: 0, by: 11, to: 11 },
  { from: 0, by: -5, to: 355 },
  { from: 350, by: 15, to: 0 },
  // The slider gives angles below 0, and fingers that cross the horizontal a turn too few.
  { from: -50, by: -340, to: 330 },
])('an item at $from° that is twisted by $by° lies at $to°', ({ from, by, to }) => {
  const start = { ...newText(layout), angle: from * degrees }
  const { angle } = follow(start, { by: { x: 0, y: 0 }, zoom: 1, turn: by * degrees })
  expect(angle / degrees).toBeCloseTo(to)
})

test('pinching leaves an item half its size at least', () => {
  const start = { ...newText(layout), scale: 0.6 }
  expect(follow(start, { by: { x: 0, y: 0 }, zoom: 0.5, turn: 0 }).scale).toBe(0.5)
})
