import { expect, test } from 'vitest'
import { toGcj02 } from './gcj02'

test.each([
  [39.915, 116.404, 39.916404, 116.410244],
  [51.5, -0.12, 51.5, -0.12],
])('the fix %f, %f lies on the map at %f, %f', (latitude, longitude, north, east) => {
  expect(toGcj02({ latitude, longitude })).toEqual({
    latitude: expect.closeTo(north, 5),
    longitude: expect.closeTo(east, 5),
  })
})
