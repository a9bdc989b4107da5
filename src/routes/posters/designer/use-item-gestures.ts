import { type PointerEvent, useRef, useState } from 'react'
import { useLongPress } from '#/base/use-long-press'
import { useGesture } from '#/widgets/media/use-gesture'
import { type DraggableData, follow, transformOf } from './draggable-data'

interface ItemGestureOptions {
  items: readonly DraggableData[]
  onChanged: (item: DraggableData) => void
  onLongPress: (item: DraggableData) => void
}

interface Hold {
  element: HTMLElement
  /** Where the item lay when the last finger came or went. */
  start: DraggableData
  now: DraggableData
  isDrag: boolean
}

/** A finger that taps is never quite still. */
const slop = 4
const doubleTapTime = 350

/**
 * Handlers for all that lies around a poster: the first finger takes an item, and since most items
 * are too small for two, the second may come down anywhere.
 */
export function useItemGestures({ items, onChanged, onLongPress }: ItemGestureOptions) {
  const hold = useRef<Hold>(undefined)
  const lastTap = useRef({ id: 0, time: 0 })
  const [draggedId, setDraggedId] = useState<number>()

  function letGo() {
    if (hold.current?.isDrag) onChanged(hold.current.now)
    hold.current = undefined
    setDraggedId(undefined)
  }

  const gesture = useGesture({
    onStart(target) {
      if (target instanceof Element) {
        letGo()
        const element = target.closest<HTMLElement>('[data-movable]')
        const item = items.find(({ id }) => id === Number(element?.dataset.movable))
        if (element && item) hold.current = { element, start: item, now: item, isDrag: false }
      } else if (hold.current) {
        hold.current = { ...hold.current, start: hold.current.now, isDrag: true }
      }
    },
    onMove(gesture) {
      if (!hold.current) return
      const { element, start, isDrag } = hold.current
      if (!isDrag && Math.hypot(gesture.by.x, gesture.by.y) < slop) return
      const now = follow(start, gesture)
      hold.current = { element, start, now, isDrag: true }
      if (draggedId !== now.id) setDraggedId(now.id)
      // Without a rendering: the poster hears of the new place when the item is let go.
      element.style.transform = transformOf(now)
    },
    onEnd: letGo,
  })

  const press = useLongPress(() => {
    if (!hold.current || hold.current.isDrag) return
    onLongPress(hold.current.now)
    letGo()
  })

  function onTap(item: DraggableData, time: number) {
    const isSecond = lastTap.current.id === item.id && time - lastTap.current.time < doubleTapTime
    if (isSecond) onChanged({ ...item, scale: 1, angle: 0 })
    lastTap.current = { id: item.id, time }
  }

  const handlers = {
    ...press,
    onPointerDown(event: PointerEvent) {
      gesture.onPointerDown(event)
      press.onPointerDown(event)
    },
    onPointerMove(event: PointerEvent) {
      gesture.onPointerMove(event)
      press.onPointerMove(event)
    },
    onPointerUp(event: PointerEvent) {
      if (hold.current?.isDrag === false) onTap(hold.current.now, event.timeStamp)
      gesture.onPointerUp(event)
      press.onPointerUp()
    },
    onPointerCancel(event: PointerEvent) {
      gesture.onPointerCancel(event)
      press.onPointerCancel()
    },
  }
  return { draggedId, handlers }
}
