import { expect, test } from 'vitest'
import { moveCrop, orientations, reorient, resizeCrop, unedited } from './picture-edit'

const picture = { width: 4000, height: 2000 }
const bounds = { width: 1, height: 0.5 }
const topLeft = { x: -0.25, y: -0.125, width: 0.5, height: 0.25 }
const near = (values: object) =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, expect.closeTo(value)]))

test.each([
  { steps: ['turnRight'], crop: { x: 0.125, y: -0.25, width: 0.25, height: 0.5 } },
  { steps: ['turnLeft'], crop: { x: -0.125, y: 0.25, width: 0.25, height: 0.5 } },
  { steps: ['mirrorTopBottom'], crop: { ...topLeft, y: 0.125 } },
  {
    steps: ['turnRight', 'mirrorLeftRight'],
    crop: { x: -0.125, y: -0.25, width: 0.25, height: 0.5 },
  },
] as const)('after $steps the crop holds the same part of the picture', ({ steps, crop }) => {
  let edit = { ...unedited(picture), crop: topLeft }
  for (const step of steps) edit = reorient(edit, orientations[step], picture)
  expect(edit.crop).toEqual(near(crop))
  const [a, b, c, d] = edit.orientation
  const { x, y } = topLeft
  expect(edit.crop).toMatchObject(near({ x: a * x + c * y, y: b * x + d * y }))
})

test('a frame of a fixed shape keeps it when the picture is turned or a corner is dragged too far', () => {
  const turned = reorient(unedited(picture, 0.75), orientations.turnLeft, picture, 0.75)
  expect(turned.crop).toEqual(near({ x: 0, y: 0, width: 0.5, height: 0.5 / 0.75 }))

  const small = { x: 0, y: 0, width: 0.15, height: 0.2 }
  expect(resizeCrop(small, bounds, { x: 1, y: 1 }, { x: 9, y: 9 }, 0.75)).toEqual(
    near({ x: 0.05625, y: 0.075, width: 0.2625, height: 0.35 }),
  )
})

test('a crop neither leaves the picture nor turns inside out', () => {
  expect(moveCrop(topLeft, bounds, { x: 9, y: -9 })).toEqual(near({ ...topLeft, x: 0.25 }))
  expect(moveCrop(topLeft, bounds, { x: 0, y: 0 }, 0.01)).toEqual(near({ x: 0, y: 0, ...bounds }))
  expect(resizeCrop(topLeft, bounds, { x: 1, y: 0 }, { x: -9, y: 9 })).toEqual(
    near({ ...topLeft, x: -0.475, width: 0.05 }),
  )
})
