import { type PointerEvent, useRef, useState } from 'react'

interface KeyBarProps {
  keys: readonly string[]
  onKey: (key: string) => void
}

/** The letters at the edge of a list. A finger that slides over them goes through the list. */
export function KeyBar({ keys, onKey }: KeyBarProps) {
  const [index, setIndex] = useState(0)
  const [isTouched, setIsTouched] = useState(false)
  // Measured once for each touch, so that no move has to wait for the layout of the list.
  const place = useRef({ top: 0, height: 1 })

  function goTo(next: number) {
    const key = keys[next]
    setIsTouched(key !== undefined)
    if (key === undefined || (next === index && isTouched)) return
    setIndex(next)
    onKey(key)
  }

  function follow(event: PointerEvent) {
    const { top, height } = place.current
    goTo(Math.floor(((event.clientY - top) / height) * keys.length))
  }

  return (
    <>
      <div
        role="slider"
        tabIndex={0}
        aria-label="首字母"
        aria-orientation="vertical"
        aria-valuemin={0}
        aria-valuemax={keys.length - 1}
        aria-valuenow={index}
        aria-valuetext={keys[index]}
        className="absolute inset-y-0 right-0 my-auto flex h-fit max-h-full w-7.5 touch-none select-none flex-col text-center text-accent text-xs outline-offset-[-2px]"
        onPointerDown={event => {
          event.currentTarget.setPointerCapture(event.pointerId)
          place.current = event.currentTarget.getBoundingClientRect()
          follow(event)
        }}
        onPointerMove={event => {
          if (event.currentTarget.hasPointerCapture(event.pointerId)) follow(event)
        }}
        onLostPointerCapture={() => setIsTouched(false)}
        onKeyDown={event => {
          const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
          if (!step) return
          event.preventDefault()
          goTo(index + step)
        }}
        onKeyUp={() => setIsTouched(false)}
      >
        {keys.map(key => (
          <span key={key} className="flex h-5 min-h-0 items-center justify-center">
            {key}
          </span>
        ))}
      </div>
      <div
        aria-hidden
        className={`pointer-events-none absolute inset-0 m-auto flex size-25 items-center justify-center rounded-2xl bg-black/60 text-5xl text-white transition-opacity ease-linear ${isTouched ? 'duration-100' : 'opacity-0 duration-500'}`}
      >
        {keys[index]}
      </div>
    </>
  )
}
