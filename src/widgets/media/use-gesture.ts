import { type PointerEvent, useRef } from 'react'
import type { Point } from '#/base/pictures/picture-edit'

/** What the fingers have done since the last of them came or went, in pixels. */
export interface Gesture {
  by: Point
  zoom: number
  /** Clockwise, in radians, give or take a whole turn. */
  turn: number
  /** Where they began, from the middle of the element. */
  focus: Point
}

interface Listeners {
  /** Also when a finger joins or leaves the others; `target` is what a single finger came down on. */
  onStart: (target?: EventTarget) => void
  onMove: (gesture: Gesture) => void
  onEnd: () => void
}

/** Handlers for an element that one finger drags and two pinch and twist. */
export function useGesture({ onStart, onMove, onEnd }: Listeners) {
  const fingers = useRef(new Map<number, Point>())
  const start = useRef({ x: 0, y: 0, spread: 0, angle: 0 })

  function begin(target?: EventTarget) {
    start.current = measure([...fingers.current.values()])
    onStart(target)
  }

  function lift({ pointerId }: PointerEvent) {
    if (!fingers.current.delete(pointerId)) return
    if (fingers.current.size > 0) begin()
    else onEnd()
  }

  return {
    onPointerDown(event: PointerEvent) {
      // A finger that was lifted while a menu was open sent no event, and would stay for ever.
      if (event.isPrimary) fingers.current.clear()
      event.currentTarget.setPointerCapture(event.pointerId)
      fingers.current.set(event.pointerId, fromMiddle(event))
      begin(fingers.current.size === 1 ? event.target : undefined)
    },
    onPointerMove(event: PointerEvent) {
      if (!fingers.current.has(event.pointerId)) return
      fingers.current.set(event.pointerId, fromMiddle(event))
      const [from, to] = [start.current, measure([...fingers.current.values()])]
      onMove({
        by: { x: to.x - from.x, y: to.y - from.y },
        zoom: from.spread ? to.spread / from.spread : 1,
        turn: to.angle - from.angle,
        focus: from,
      })
    },
    onPointerUp: lift,
    onPointerCancel: lift,
  }
}

function fromMiddle({ clientX, clientY, currentTarget }: PointerEvent): Point {
  const { left, top, width, height } = currentTarget.getBoundingClientRect()
  return { x: clientX - left - width / 2, y: clientY - top - height / 2 }
}

function measure([a = { x: 0, y: 0 }, b = a]: Point[]) {
  return {
    x: (a.x + b.x) / 2,
    y: (a.y + b.y) / 2,
    spread: Math.hypot(a.x - b.x, a.y - b.y),
    angle: Math.atan2(b.y - a.y, b.x - a.x),
  }
}
