import { type MouseEvent, type PointerEvent, type TouchEvent, useEffect, useRef } from 'react'

const delay = 500
/** How far a resting finger may stray. */
const tolerance = 10

/** The handlers of a button that does one thing when it is held and another when it is tapped. */
export function useLongPress(onLongPress: (() => void) | undefined, onPressed?: () => void) {
  const press = useRef({ timer: 0, x: 0, y: 0, wasLong: false })
  const cancel = () => clearTimeout(press.current.timer)
  useEffect(() => () => clearTimeout(press.current.timer), [])

  function fire() {
    cancel()
    if (!onLongPress || press.current.wasLong) return
    press.current.wasLong = true
    onLongPress()
  }

  return {
    onPointerDown({ clientX: x, clientY: y }: PointerEvent) {
      cancel()
      press.current = { timer: window.setTimeout(fire, delay), x, y, wasLong: false }
    },
    onPointerMove({ clientX, clientY }: PointerEvent) {
      if (Math.hypot(clientX - press.current.x, clientY - press.current.y) > tolerance) cancel()
    },
    onPointerUp: cancel,
    onPointerCancel: cancel,
    // Else the lifted finger taps what has opened under it.
    onTouchEnd(event: TouchEvent) {
      if (press.current.wasLong && event.cancelable) event.preventDefault()
    },
    // Android's own long press, and the way there for a mouse or a keyboard.
    onContextMenu(event: MouseEvent) {
      event.preventDefault()
      fire()
    },
    onClick() {
      if (!press.current.wasLong) onPressed?.()
      press.current.wasLong = false
    },
  }
}
