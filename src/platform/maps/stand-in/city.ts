import { range } from '#/base/numbers'
import type { LatLng } from '#/models/places/location-info'
import type { Place } from '#/platform/maps/map-provider'
import { areas, homeArea } from './areas'

/** East and south of the demonstration city's middle, in steps of about a metre. */
export interface Point {
  x: number
  y: number
}

/** What lies between four streets. The city has no end: all of it follows from these two numbers. */
export interface Block {
  column: number
  row: number
}

const origin = homeArea.latLng
const perLatitude = 111_000
const perLongitude = 96_500
const blockWidth = 150
const blockHeight = 110
const riverGap = 1900
export const riverWidth = 70

export const pointOf = ({ latitude, longitude }: LatLng): Point => ({
  x: (longitude - origin.longitude) * perLongitude,
  y: (origin.latitude - latitude) * perLatitude,
})

export const latLngAt = ({ x, y }: Point): LatLng => ({
  latitude: Number((origin.latitude - y / perLatitude).toFixed(6)),
  longitude: Number((origin.longitude + x / perLongitude).toFixed(6)),
})

export const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y)

/** Looks like chance, between 0 and 1, and is the same each time. */
export function noise(a: number, b: number, salt = 0) {
  const wave = Math.sin(a * 127.1 + b * 311.7 + salt * 74.7) * 43758.5453
  return wave - Math.floor(wave)
}

/** The street to the west of a column, and the one to the north of a row. */
export const streetX = (column: number) => (column - 0.65 + 0.3 * noise(column, 0.5)) * blockWidth
export const streetY = (row: number) => (row - 0.65 + 0.3 * noise(0.5, row)) * blockHeight

const words = (text: string) => text.split(' ')
const nth = (names: string[], index: number) => names.at(index % names.length) ?? ''

const avenues = words(
  '民权路 五一路 新华路 中山路 建设路 文化街 长江路 学府路 青年路 春晖路 临江路',
)
const streets = words(
  '邹容路 八一路 和平路 中华路 人民路 金汤街 民生路 嘉陵路 滨江路 朝阳路 民族路',
)
export const avenueName = (column: number) => nth(avenues, column)
export const streetName = (row: number) => nth(streets, row)

/** The middle of the river that is nearest to `y`, where it passes `x`. */
export const riverY = (x: number, y: number) =>
  Math.round(y / riverGap) * riverGap - 215 + 80 * Math.sin(x / 260 - 0.6)

const blockAt = ({ x, y }: Point): Block => ({
  column: Math.round(x / blockWidth),
  row: Math.round(y / blockHeight),
})

/** All blocks that reach into a square around a point. */
export function blocksAround(center: Point, reach: number): Block[] {
  const first = blockAt({ x: center.x - reach - blockWidth, y: center.y - reach - blockHeight })
  const last = blockAt({ x: center.x + reach + blockWidth, y: center.y + reach + blockHeight })
  return range(first.row, last.row).flatMap(row =>
    range(first.column, last.column).map(column => ({ column, row })),
  )
}

export const middleOf = ({ column, row }: Block): Point => ({
  x: (streetX(column) + streetX(column + 1)) / 2,
  y: (streetY(row) + streetY(row + 1)) / 2,
})

const keyOf = ({ column, row }: Block) => `${column},${row}`

const landmarks = new Map(
  Object.entries({
    解放碑步行街: { latitude: 29.557, longitude: 106.577 },
    洪崖洞: { latitude: 29.5625, longitude: 106.579 },
    观音桥步行街: { latitude: 29.579, longitude: 106.533 },
    三峡广场: { latitude: 29.557, longitude: 106.461 },
    杨家坪步行街: { latitude: 29.508, longitude: 106.515 },
    南坪万达广场: { latitude: 29.529, longitude: 106.568 },
  }).map(([title, latLng]) => [keyOf(blockAt(pointOf(latLng))), title]),
)

const names = words(
  '锦绣 阳光 金科 翠湖 望江 紫荆 时代 和悦 书香 天街 梧桐 云顶 华宇 康德 银杏 山水',
)
const kinds = words('小区 花园 大厦 公寓 广场 家园 公园 小学 医院 超市 小区 公园')

/** What a block is called; one on the river's bank has no name. */
export function titleOf(block: Block) {
  const { x, y } = middleOf(block)
  const pick = (from: string[], salt: number) =>
    nth(from, Math.floor(noise(block.column, block.row, salt) * from.length))
  const isOnBank = Math.abs(y - riverY(x, y)) < riverWidth
  return landmarks.get(keyOf(block)) ?? (isOnBank ? undefined : pick(names, 1) + pick(kinds, 2))
}

export function areaAt(point: Point) {
  const away = (area: typeof homeArea) => distance(point, pointOf(area.latLng))
  return areas.reduce((nearest, area) => (away(area) < away(nearest) ? area : nearest))
}

/** The nearest first. */
export function placesAround(center: Point, reach: number): Place[] {
  return blocksAround(center, reach)
    .sort((a, b) => distance(middleOf(a), center) - distance(middleOf(b), center))
    .flatMap(block => {
      const title = titleOf(block)
      if (!title) return []
      const middle = middleOf(block)
      const address = `${streetName(block.row)}${1 + Math.abs((block.column * 6 + 67) % 300)}号`
      return { ...areaAt(middle), id: keyOf(block), title, address, latLng: latLngAt(middle) }
    })
}
