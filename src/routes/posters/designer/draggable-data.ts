import type { Point, Size } from '#/base/pictures/picture-edit'
import type { Sender } from '#/domains/promotion/sender'
import type { Gesture } from '#/widgets/media/use-gesture'

export interface DraggableText {
  kind: 'text' | 'userInfo' | 'storeName'
  text: string
  fontSize: number
  color: string
}

export type DraggableRaw =
  | DraggableText
  | { kind: 'media'; picture: Blob; width: number }
  /** The user's own picture at `address`; without one, a code of `data`. */
  | { kind: 'userQrcode'; address: string; data: string; size: number; margin: number }

/** An item on a poster. `x` and `y` are its top left corner before it is scaled and turned. */
export interface DraggableData<Raw = DraggableRaw> extends Point {
  id: number
  scale: number
  /** Clockwise, in radians. */
  angle: number
  raw: Raw
}

export const isText = (item: DraggableData): item is DraggableData<DraggableText> =>
  'text' in item.raw

export const has = (items: readonly DraggableData[], kind: DraggableRaw['kind']) =>
  items.some(({ raw }) => raw.kind === kind)

/** The size of a poster on the screen, and what a new item's measures are multiplied by. */
export type Layout = Size & { ratio: number }

/** As large as the room allows, in whole points. Items are measured as if the room were 600 by 1000. */
export function layOut(picture: Size, room: Size): Layout {
  const factor = ({ width, height }: Size) => Math.min(room.width / width, room.height / height)
  return {
    width: Math.round(picture.width * factor(picture)),
    height: Math.round(picture.height * factor(picture)),
    ratio: factor({ width: 600, height: 1000 }),
  }
}

let lastId = 0

export function newItem<Raw extends DraggableRaw>(raw: Raw, x = 0, y = 0): DraggableData<Raw> {
  return { id: ++lastId, x, y, scale: 1, angle: 0, raw }
}

const color = '#212121'

export const newText = ({ ratio }: Layout) =>
  newItem<DraggableText>({ kind: 'text', text: '', fontSize: 32 * ratio, color })

/** The user's QR code, name and store where the backgrounds leave room for them, in this order. */
export function cardItems(sender: Sender, { height, ratio }: Layout) {
  const at = (x: number, fromBottom: number, raw: DraggableRaw) =>
    newItem(raw, x * ratio, height - fromBottom * ratio)
  const style = { fontSize: 26 * ratio, color }
  const code = { address: sender.qrcode, data: sender.microsite }
  return [
    at(30, 115, { kind: 'userQrcode', ...code, size: 100 * ratio, margin: 3 * ratio }),
    at(170, 63, { kind: 'userInfo', text: `${sender.nickname} ${sender.mobile}`.trim(), ...style }),
    at(170, 105, { kind: 'storeName', text: sender.storeName, ...style }),
  ]
}

export const transformOf = ({ x, y, angle, scale }: DraggableData) =>
  `translate(${x}px, ${y}px) rotate(${angle}rad) scale(${scale})`

export const smallestScale = 0.5
const wholeTurn = 2 * Math.PI
const snapsBelow = Math.PI / 18

/** Where the fingers have taken an item that lay at `start` when they came down. */
export function follow(start: DraggableData, { by, zoom, turn }: Omit<Gesture, 'focus'>) {
  const angle = (start.angle + turn + 2 * wholeTurn) % wholeTurn
  return {
    ...start,
    x: start.x + by.x,
    y: start.y + by.y,
    scale: Math.max(smallestScale, start.scale * zoom),
    angle: angle < snapsBelow ? 0 : angle,
  }
}
