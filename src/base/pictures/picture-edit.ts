import { normalize } from '#/base/numbers'

export interface Size {
  width: number
  height: number
}

export interface Point {
  x: number
  y: number
}

/** `x` and `y` are its middle. */
export type Crop = Point & Size

/** Quarter turns and mirrorings, as the first four numbers of a CSS matrix. */
export type Orientation = readonly [a: number, b: number, c: number, d: number]

/**
 * What is kept of a picture, and which way up. The crop lies on the turned picture, measured from
 * its middle, in widths of the original: so it holds for a small copy and for the original alike.
 */
export interface PictureEdit {
  orientation: Orientation
  crop: Crop
}

export const orientations = {
  upright: [1, 0, 0, 1],
  mirrorLeftRight: [-1, 0, 0, 1],
  mirrorTopBottom: [1, 0, 0, -1],
  turnLeft: [0, -1, 1, 0],
  turnRight: [0, 1, -1, 0],
} satisfies Record<string, Orientation>

/** The shorter side of a crop is never less than this. */
const least = 0.05

/** The picture as it is, or the most of it that has this width by height. */
export function unedited(picture: Size, ratio?: number): PictureEdit {
  const orientation = orientations.upright
  return { orientation, crop: largestCrop(boundsOf(picture, orientation), ratio) }
}

/** The room that a crop has. */
export function boundsOf(picture: Size, orientation: Orientation): Size {
  return turnSize({ width: 1, height: picture.height / picture.width }, orientation)
}

/** Turns or mirrors what is seen. A frame of a fixed shape cannot turn with it, and starts anew. */
export function reorient(
  { orientation: [a, b, c, d], crop }: PictureEdit,
  step: Orientation,
  picture: Size,
  ratio?: number,
): PictureEdit {
  const [across, down] = [turnPoint({ x: a, y: b }, step), turnPoint({ x: c, y: d }, step)]
  const orientation = [across.x, across.y, down.x, down.y] as const
  if (ratio && isSideways(step)) {
    return { orientation, crop: largestCrop(boundsOf(picture, orientation), ratio) }
  }
  return { orientation, crop: { ...turnPoint(crop, step), ...turnSize(crop, step) } }
}

/** Moves a crop, and shrinks it towards `focus` so that what it shows grows by `zoom`. */
export function moveCrop(crop: Crop, bounds: Size, by: Point, zoom = 1, focus: Point = crop): Crop {
  const scale = normalize(
    1 / zoom,
    least / Math.min(crop.width, crop.height),
    Math.min(bounds.width / crop.width, bounds.height / crop.height),
  )
  const [width, height] = [crop.width * scale, crop.height * scale]
  const [roomX, roomY] = [(bounds.width - width) / 2, (bounds.height - height) / 2]
  return {
    x: normalize(focus.x + (crop.x - focus.x) * scale + by.x, -roomX, roomX),
    y: normalize(focus.y + (crop.y - focus.y) * scale + by.y, -roomY, roomY),
    width,
    height,
  }
}

/** Drags the corner or side that `handle` points to (each of -1, 0 and 1); the opposite one stays. */
export function resizeCrop(
  crop: Crop,
  bounds: Size,
  handle: Point,
  by: Point,
  ratio?: number,
): Crop {
  const anchor = {
    x: crop.x - (handle.x * crop.width) / 2,
    y: crop.y - (handle.y * crop.height) / 2,
  }
  const mostWidth = handle.x ? bounds.width / 2 - handle.x * anchor.x : crop.width
  const mostHeight = handle.y ? bounds.height / 2 - handle.y * anchor.y : crop.height
  let width = normalize(crop.width + handle.x * by.x, least, mostWidth)
  let height = normalize(crop.height + handle.y * by.y, least, mostHeight)
  if (ratio) {
    width = Math.min((width + height * ratio) / 2, mostWidth, mostHeight * ratio)
    height = width / ratio
  }
  return {
    x: anchor.x + (handle.x * width) / 2,
    y: anchor.y + (handle.y * height) / 2,
    width,
    height,
  }
}

function largestCrop(bounds: Size, ratio = bounds.width / bounds.height): Crop {
  const width = Math.min(bounds.width, bounds.height * ratio)
  return { x: 0, y: 0, width, height: width / ratio }
}

const isSideways = ([a]: Orientation) => a === 0

function turnPoint({ x, y }: Point, [a, b, c, d]: Orientation): Point {
  return { x: a * x + c * y, y: b * x + d * y }
}

function turnSize({ width, height }: Size, orientation: Orientation): Size {
  return isSideways(orientation) ? { width: height, height: width } : { width, height }
}
