import {
  type CSSProperties,
  type KeyboardEvent,
  type MouseEvent,
  useDeferredValue,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { flushSync } from 'react-dom'
import { choiceKey } from '#/models/values/choice'
import { fittingSize } from '#/widgets/controls/auto-size-text'
import './wheel.css'

interface WheelProps<T> {
  /** What is picked with it, read out. */
  label?: string
  items: readonly T[]
  /** The item in the middle. When it is not among them, the first one stands there. */
  value?: T
  format?: (item: T) => string
  /** Told of every item that the user turns into the middle, never of a change from outside. */
  onChanged?: (item: T) => void
  /** Behind the last item comes the first one again. */
  isLooping?: boolean
  itemExtent?: number
}

/**
 * A column of items that spins under the finger. It scrolls natively, and turns by itself only when
 * `value` or `items` change.
 */
export function Wheel<T>({
  label,
  items: given,
  value,
  format = String,
  onChanged,
  isLooping,
  itemExtent = 40,
}: WheelProps<T>) {
  // A list made anew with the same items does not draw its hundreds of rows anew.
  const [items, setItems] = useState(given)
  if (items.length !== given.length || items.some((item, index) => item !== given[index])) {
    setItems(given)
  }

  const element = useRef<HTMLDivElement>(null)
  const middleRow = useRef(Number.NaN)
  const current = useRef(value)
  const isTouched = useRef(false)
  const settling = useRef<number>(undefined)

  const count = Math.max(1, items.length)
  // Far more than a finger can spin in one go; the wheel comes to rest in the copy in the middle.
  const copiesAround = isLooping ? Math.ceil(60 / count) : 0
  const rowCount = count * (1 + 2 * copiesAround)

  useLayoutEffect(() => {
    current.current = value
  }, [value])

  // biome-ignore lint/correctness/useExhaustiveDependencies: only new items or a new value may turn it
  useLayoutEffect(() => {
    const index = indexOf(current.current, items)
    if (index !== middleRow.current % count || middleRow.current >= rowCount) {
      stop()
      moveTo(index)
    }
    tell()
  }, [items, value])

  function moveTo(index: number) {
    if (!element.current) return
    // Known before its event comes, so that it is not taken for the user's turning.
    middleRow.current = index + count * copiesAround
    element.current.scrollTop = middleRow.current * itemExtent
  }

  /** A spinning wheel goes on in spite of a new position, unless it vanishes for a moment. */
  function stop() {
    if (!element.current || settling.current === undefined) return
    // Else it would still come to rest among the former items.
    clearTimeout(settling.current)
    settling.current = undefined
    element.current.style.display = 'none'
    element.current.getBoundingClientRect()
    element.current.style.display = ''
  }

  function tell() {
    const item = items[middleRow.current % count]
    element.current?.setAttribute('aria-valuetext', items.length ? format(item as T) : '')
  }

  function follow() {
    if (!element.current) return
    clearTimeout(settling.current)
    settling.current = window.setTimeout(settle, 150)
    const row = Math.round(element.current.scrollTop / itemExtent)
    if (row === middleRow.current || row < 0 || row >= rowCount) return
    middleRow.current = row
    tell()
    const item = items[row % count] as T
    if (!items.length || choiceKey(item) === choiceKey(current.current)) return
    current.current = item
    // Of wheels that spin together each is told what the one before has changed.
    flushSync(() => onChanged?.(item))
  }

  /** Mouse wheels and old browsers leave it between two rows. */
  function settle() {
    settling.current = undefined
    if (!isTouched.current) moveTo(middleRow.current % count)
  }

  function touch() {
    isTouched.current = true
    stop()
    moveTo(middleRow.current % count)
  }

  function release() {
    isTouched.current = false
  }

  function turn(event: KeyboardEvent) {
    const rows = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 }[event.key]
    if (!rows || !element.current) return
    event.preventDefault()
    element.current.scrollTop += rows * itemExtent
  }

  /** One notch of a mouse wheel passes several rows: a click reaches each. */
  function turnToClicked({ currentTarget: scroller, clientY }: MouseEvent) {
    const { top, height } = scroller.getBoundingClientRect()
    const rows = Math.round((clientY - top - height / 2) / itemExtent)
    if (rows) scroller.scrollTop = (middleRow.current + rows) * itemExtent
  }

  // Opens with the rows that are seen. The hundreds of others follow once it is on the screen.
  const isWhole = useDeferredValue(true, false)
  const start = isWhole ? 0 : Math.max(0, indexOf(value, items) + count * copiesAround - 4)
  const end = isWhole ? rowCount : Math.min(rowCount, start + 9)
  const rows = Array.from({ length: end - start }, (_, index) => {
    const row = start + index
    const text = items.length ? format(items[row % count] as T) : ''
    return (
      <div key={row} style={{ fontSize: fittingSize(text) }}>
        {text}
      </div>
    )
  })

  return (
    <div
      className="wheel min-w-0 flex-1 text-base"
      style={{ '--row': `${itemExtent}px` } as CSSProperties}
    >
      <div
        ref={element}
        role="spinbutton"
        tabIndex={0}
        aria-label={label}
        className="wheel-scroller"
        // Safari would stay with the fifth row, whichever that is once the others are there.
        style={isWhole ? undefined : { scrollSnapType: 'none' }}
        onScroll={follow}
        onTouchStart={touch}
        onTouchEnd={release}
        onTouchCancel={release}
        onKeyDown={turn}
        onClick={turnToClicked}
      >
        <div
          aria-hidden
          className="wheel-rows"
          style={{ height: rowCount * itemExtent, paddingTop: start * itemExtent }}
        >
          {rows}
        </div>
      </div>
    </div>
  )
}

function indexOf(value: unknown, items: readonly unknown[]) {
  return Math.max(
    0,
    items.findIndex(item => choiceKey(item) === choiceKey(value)),
  )
}
