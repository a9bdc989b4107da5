import { type PointerEvent, type ReactNode, type SyntheticEvent, useEffect, useRef } from 'react'
import { TransformComponent, TransformWrapper } from 'react-zoom-pan-pinch'

const whole = { width: '100%', height: '100%' }
const doubleTapTime = 250
const tapDistance = 8

/** Fills its box with what two fingers or a double tap enlarge, and one finger then moves. */
export function Zoomable({ onPressed, children }: { onPressed: () => void; children: ReactNode }) {
  return (
    <div
      className="size-full touch-none"
      onTouchEndCapture={withoutMouseEvents}
      {...useSingleTap(onPressed)}
    >
      <TransformWrapper maxScale={6} doubleClick={{ mode: 'toggle', step: 1 }}>
        <TransformComponent wrapperStyle={whole} contentStyle={whole}>
          {children}
        </TransformComponent>
      </TransformWrapper>
    </div>
  )
}

const isOnButton = ({ target }: SyntheticEvent) =>
  target instanceof Element && target.closest('button')

/** The double click that a browser makes of a double tap would zoom out again. */
function withoutMouseEvents(event: SyntheticEvent) {
  if (event.cancelable && !isOnButton(event)) event.preventDefault()
}

/** Hears of a tap that is no part of a drag, a pinch or a double tap, and not meant for a button. */
function useSingleTap(onPressed: () => void) {
  const start = useRef<{ x: number; y: number }>(undefined)
  const waiting = useRef<number>(undefined)
  useEffect(() => () => clearTimeout(waiting.current), [])
  return {
    onPointerDown(event: PointerEvent) {
      const { clientX, clientY, isPrimary } = event
      const isFirst = isPrimary && waiting.current === undefined
      start.current = isFirst && !isOnButton(event) ? { x: clientX, y: clientY } : undefined
      clearTimeout(waiting.current)
      waiting.current = undefined
    },
    onPointerUp({ clientX, clientY }: PointerEvent) {
      const from = start.current
      if (from && Math.hypot(clientX - from.x, clientY - from.y) < tapDistance) {
        waiting.current = window.setTimeout(onPressed, doubleTapTime)
      }
    },
  }
}
