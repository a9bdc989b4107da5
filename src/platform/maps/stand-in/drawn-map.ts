/*
 * Shows the invented city on a canvas and acts as its MapView. One scene, measured in city steps,
 * holds all that is visible; gestures, moveTo and markers change it and then call draw, which has
 * paint show it in the next frame. followGestures turns pointer events into pans, zooms and an
 * end, and only that end reaches onMoved, so moves by the app stay silent.
 */
import { normalize } from '#/base/numbers'
import type { MapOptions, MapView } from '#/platform/maps/map-provider'
import { currentPosition } from '#/platform/maps/position'
import { homeArea } from './areas'
import { areaAt, distance, latLngAt, type Point, pointOf } from './city'
import { paint, type Scene } from './paint'

const glideMs = 300
/** A phone that is further from every drawn district is taken to be in the demonstration city. */
const cityRadius = 50_000

/** A map on a canvas, to be dragged and pinched. */
export function createDrawnMap(container: HTMLElement, options: MapOptions): MapView {
  const canvas = container.appendChild(document.createElement('canvas'))
  canvas.style.cssText = 'position:absolute;width:100%;height:100%;touch-action:none;cursor:grab'
  // The scale doubles with each zoom level: 17 gives one pixel a step, 16 gives 0.5.
  const scene: Scene = {
    center: pointOf(options.center ?? homeArea.latLng),
    scale: 2 ** (options.zoom - 17),
    markers: [],
  }
  const center = () => latLngAt(scene.center)
  let frame = 0
  let glide: { from: Point; to: Point; startedAt: number } | undefined

  function draw() {
    // Dropping the pending frame merges several changes into one painting.
    cancelAnimationFrame(frame)
    frame = requestAnimationFrame(() => {
      if (glide) {
        const { from, to, startedAt } = glide
        // The share of the way still to go, cubed so that the glide slows towards its end. After
        // 150 of 300 ms it is 0.5 ** 3 = 0.125; at 0 the centre is exactly on the target.
        const left = Math.max(1 - (performance.now() - startedAt) / glideMs, 0) ** 3
        scene.center = { x: to.x + (from.x - to.x) * left, y: to.y + (from.y - to.y) * left }
        if (left) draw()
        else glide = undefined
      }
      paint(canvas, scene)
    })
  }

  followGestures(canvas, {
    pan({ x, y }) {
      // Otherwise the next frame of the glide would undo the pan.
      glide = undefined
      scene.center = { x: scene.center.x - x / scene.scale, y: scene.center.y - y / scene.scale }
      draw()
    },
    zoom(factor) {
      scene.scale = normalize(scene.scale * factor, 0.4, 3)
      draw()
    },
    end: () => options.onMoved(center()),
  })
  // An observer also reports the first size, which brings about the first drawing.
  const resizing = new ResizeObserver(draw)
  resizing.observe(canvas)

  return {
    center,
    moveTo(point, { animated }) {
      const to = pointOf(point)
      // Starts from the present centre, so a new glide in the middle of another does not jump.
      glide = animated ? { from: scene.center, to, startedAt: performance.now() } : undefined
      if (!animated) scene.center = to
      draw()
    },
    addMarker(point) {
      scene.markers.push(pointOf(point))
      draw()
    },
    async showMyLocation() {
      const position = await currentPosition()
      if (!position) return undefined
      const me = pointOf(position)
      const isInCity = distance(me, pointOf(areaAt(me).latLng)) < cityRadius
      scene.me = isInCity ? me : pointOf(homeArea.latLng)
      draw()
      return latLngAt(scene.me)
    },
    destroy() {
      cancelAnimationFrame(frame)
      resizing.disconnect()
      canvas.remove()
    },
  }
}

interface Gestures {
  pan: (by: Point) => void
  zoom: (factor: number) => void
  /** The last finger has left, and there was more than a tap or a zoom. */
  end: () => void
}

function followGestures(canvas: HTMLElement, { pan, zoom, end }: Gestures) {
  const fingers = new Map<number, Point>()
  let travelled = 0

  canvas.onpointerdown = ({ pointerId, x, y }) => {
    if (!fingers.size) travelled = 0
    // With capture, moves outside the canvas still arrive, and losing it is the one signal for
    // both a lifted and a cancelled finger.
    canvas.setPointerCapture(pointerId)
    fingers.set(pointerId, { x, y })
  }
  canvas.onpointermove = ({ pointerId, x, y }) => {
    const before = fingers.get(pointerId)
    if (!before) return
    // Found by identity, so this must precede the set: afterwards the moved finger's own new point
    // would pass for the other.
    const other = [...fingers.values()].find(finger => finger !== before)
    fingers.set(pointerId, { x, y })
    // Fingers going from 100 to 150 pixels apart zoom by 1.5. The 1 prevents a division by zero
    // when both were on one spot.
    if (other) return zoom(distance({ x, y }, other) / (distance(before, other) || 1))
    travelled += distance(before, { x, y })
    pan({ x: x - before.x, y: y - before.y })
  }
  canvas.onlostpointercapture = ({ pointerId }) => {
    fingers.delete(pointerId)
    if (!fingers.size && travelled > 4) end()
  }
  canvas.onwheel = event => {
    event.preventDefault()
    // Scrolling by 400 doubles or halves the scale, and 100 down gives about 0.84.
    zoom(2 ** (-event.deltaY / 400))
  }
}
