/*
 * Paints a whole frame of the invented city from a Scene, keeping nothing from the frame before.
 * paint sets the pen so that one unit is one city step, then works from the bottom up: blocks,
 * streets, rivers, main streets, names, the phone's position and markers. Shapes follow from block
 * numbers through the city's functions, so a place looks the same whenever it comes into view.
 * paintText, paintDot and paintMarker draw around the origin that sign sets for them.
 */
import { isDark } from '#/platform/platform'
import {
  avenueName,
  type Block,
  blocksAround,
  middleOf,
  noise,
  type Point,
  riverWidth,
  riverY,
  streetName,
  streetX,
  streetY,
  titleOf,
} from './city'

export interface Scene {
  center: Point
  /** Pixels for each step of the city. */
  scale: number
  markers: Point[]
  me?: Point
}

const light = {
  ground: '#f4f2ec',
  house: '#e4e2dc',
  park: '#cfe8c4',
  water: '#a9d3f5',
  street: '#fff',
  mainStreet: '#ffe3a3',
  name: '#4d5560',
  streetName: '#7d7565',
}

const dark: typeof light = {
  ground: '#1d2329',
  house: '#29313a',
  park: '#1f3a2e',
  water: '#16344f',
  street: '#3a444f',
  mainStreet: '#5a5138',
  name: '#c5ced8',
  streetName: '#a2a9b1',
}

type Pen = CanvasRenderingContext2D
type Colors = typeof light

/**
 * Holds for negative numbers too: -4 % 4 is -0, which equals 0.
 */
const isMain = (street: number) => street % 4 === 0

export function paint(canvas: HTMLCanvasElement, { center, scale, markers, me }: Scene) {
  const { clientWidth: width, clientHeight: height } = canvas
  const pen = canvas.getContext('2d')
  // A canvas that is not laid out has no width, and there is nothing to paint.
  if (!pen || !width) return
  const colors = isDark() ? dark : light
  // Setting the size also clears the canvas and resets the pen's transform, so the steps below
  // start afresh in each frame.
  canvas.width = width * devicePixelRatio
  canvas.height = height * devicePixelRatio
  pen.fillStyle = colors.ground
  pen.fillRect(0, 0, canvas.width, canvas.height)
  pen.translate(canvas.width / 2, canvas.height / 2)
  pen.scale(scale * devicePixelRatio, scale * devicePixelRatio)
  pen.translate(-center.x, -center.y)

  // Half the longer side in city steps: 400 by 800 pixels at scale 2 reach 200.
  const reach = Math.max(width, height) / 2 / scale
  const blocks = blocksAround(center, reach)
  for (const block of blocks) paintBlock(pen, block, colors)
  paintStreets(pen, blocks, colors.street, 11, () => true)
  paintRivers(pen, center, reach, colors.water)
  // Only these have bridges.
  paintStreets(pen, blocks, colors.mainStreet, 16, isMain)

  /** Signs keep their size at every zoom. */
  function sign({ x, y }: Point, draw: () => void) {
    pen?.save()
    pen?.translate(x, y)
    pen?.scale(1 / scale, 1 / scale)
    draw()
    pen?.restore()
  }

  for (const block of blocks) {
    const { column, row } = block
    const title = titleOf(block)
    // Below 0.7 only blocks with an even column and row keep their signs, a quarter of them. A
    // block without a title also skips the street names below.
    if (!title || (scale < 0.7 && (column % 2 || row % 2))) continue
    const { x, y } = middleOf(block)
    sign({ x, y }, () => {
      paintDot(pen, 3.5, colors.name, colors.ground)
      paintText(pen, title, 15, colors.name, colors.ground)
    })
    const write = (name: string) => paintText(pen, name, 0, colors.streetName, colors.street)
    if (column % 2 === 0) sign({ x, y: streetY(row) }, () => write(streetName(row)))
    if (row % 2 === 0) {
      sign({ x: streetX(column), y }, () => {
        // Letters stand 12 pixels apart. Starting one step higher centres a name of three, at -12,
        // 0 and 12; sign's restore undoes the shifts.
        pen.translate(0, -12)
        for (const letter of avenueName(column)) {
          write(letter)
          pen.translate(0, 12)
        }
      })
    }
  }
  if (me) {
    sign(me, () => {
      paintDot(pen, 18, '#f443361a', '#f44336')
      paintDot(pen, 5, '#f44336', '#fff')
    })
  }
  for (const marker of markers) sign(marker, () => paintMarker(pen))
}

function paintBlock(pen: Pen, block: Block, colors: Colors) {
  const { column, row } = block
  // Keeps houses 12 steps from the street's middle, clear of even a main street, which takes 8 on
  // each side.
  const left = streetX(column) + 12
  const top = streetY(row) + 12
  const width = streetX(column + 1) - 12 - left
  const height = streetY(row + 1) - 12 - top
  // A block on the river's bank has no title and becomes green as well.
  const isGreen = titleOf(block)?.endsWith('公园') ?? true
  pen.fillStyle = isGreen ? colors.park : colors.house
  // Widened by 8, a park begins 4 steps from the street's middle. The street painted later covers
  // 5.5, so no ground shows between them.
  if (isGreen) return pen.fillRect(left - 8, top - 8, width + 16, height + 16)
  // Two rows of three. House 4 stands in the second row, in the middle, and each fills 0.55 to 0.9
  // of its cell, so gaps remain.
  for (let house = 0; house < 6; house++) {
    const share = (salt: number) => 0.55 + 0.35 * noise(column, row, house + salt)
    const x = left + ((house % 3) * width) / 3
    const y = top + (Math.floor(house / 3) * height) / 2
    pen.fillRect(x, y, (share(10) * width) / 3, (share(20) * height) / 2)
  }
}

function paintStreets(
  pen: Pen,
  blocks: Block[],
  color: string,
  width: number,
  isPainted: (street: number) => boolean,
) {
  pen.fillStyle = color
  for (const { column, row } of blocks) {
    const x = streetX(column) - width / 2
    const y = streetY(row) - width / 2
    // Each block paints only its western and northern street. Starting half a width before the
    // crossing fills the corner.
    if (isPainted(column)) pen.fillRect(x, y, width, streetY(row + 1) - y)
    if (isPainted(row)) pen.fillRect(x, y, streetX(column + 1) - x, width)
  }
}

function paintRivers(pen: Pen, center: Point, reach: number, color: string) {
  const margin = reach + riverWidth
  pen.beginPath()
  // Takes the river nearest to the upper and to the lower edge. The y stays fixed along a line, so
  // it cannot leap to another river midway.
  for (const y of [center.y - reach, center.y + reach]) {
    pen.moveTo(center.x - margin, riverY(center.x - margin, y))
    for (let x = center.x - margin; x < center.x + margin; x += 15) pen.lineTo(x, riverY(x, y))
  }
  pen.strokeStyle = color
  pen.lineWidth = riverWidth
  pen.stroke()
}

function paintText(pen: Pen, text: string, y: number, color: string, halo: string) {
  pen.font = '11px sans-serif'
  pen.textAlign = 'center'
  pen.textBaseline = 'middle'
  pen.lineJoin = 'round'
  pen.lineWidth = 3
  pen.strokeStyle = halo
  // The halo goes first, or it would cover the inner half of the letters' edges.
  pen.strokeText(text, 0, y)
  pen.fillStyle = color
  pen.fillText(text, 0, y)
}

function paintDot(pen: Pen, radius: number, fill: string, outline: string) {
  pen.beginPath()
  pen.arc(0, 0, radius, 0, 2 * Math.PI)
  pen.fillStyle = fill
  pen.fill()
  pen.lineWidth = 1
  pen.strokeStyle = outline
  pen.stroke()
}

function paintMarker(pen: Pen) {
  pen.fillStyle = '#2f7cf6'
  // The tip is at the origin, so it touches the marked point; the head's middle lies 20 pixels
  // above.
  pen.fill(new Path2D('M0 0C-4-8-11-12-11-20a11 11 0 0 1 22 0C11-12 4-8 0 0'))
  pen.translate(0, -20)
  paintDot(pen, 4, '#fff', '#fff')
}
