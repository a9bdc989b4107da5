import { secondTapPause } from '#/base/second-tap-pause'

/** How far from the first tap a second one lands, in pixels. */
const reach = 30

interface Tap {
  x: number
  y: number
  at: number
  /** The button or row, or whatever else was hit. */
  target: Element
}

/** The last one that was not dropped. */
let last: Tap | undefined
/** When something else came under the finger, if anything has since that tap. */
let changedAt = -Infinity

/** To be called when something else comes under the finger: a second tap is not meant for that. */
export function dropSecondTap() {
  changedAt = performance.now()
}

/** To be called when a tap may follow at once: what is uncovered was in sight, or no tap uncovered it. */
export function forgetTap() {
  last = undefined
}

export function listenToTaps() {
  // What can be dragged listens to pointers, and may take a tap for itself.
  addEventListener('pointerdown', dropIfStray, { capture: true })
  // Gives a field the focus, and opens a list of the system's.
  addEventListener('mousedown', dropIfStray, { capture: true })
  addEventListener('click', dropIfStray, { capture: true })
}

function dropIfStray(event: MouseEvent) {
  const { type, detail, clientX: x, clientY: y, timeStamp } = event
  // Keys, screen readers and labels click without a finger.
  if ((type !== 'pointerdown' && !detail) || !(event.target instanceof Element)) return
  const target = controlOf(event.target)
  if (last && Math.hypot(x - last.x, y - last.y) < reach && isStray(target, timeStamp, last)) {
    event.preventDefault()
    event.stopPropagation()
  } else if (type === 'click') {
    last = { x, y, at: performance.now(), target }
    changedAt = -Infinity
  }
}

function isStray(target: Element, at: number, first: Tap) {
  // Back can be tapped again and again.
  if (isBack(target) && isBack(first.target)) return false
  // The same button is meant again after a failure, unless both taps are quick enough to be one.
  if (target === first.target) return at < Math.min(changedAt, first.at) + secondTapPause
  const since = isInPlace(first) ? changedAt : Math.max(changedAt, first.at)
  return at < since + secondTapPause
}

/** Else it is gone, or was pushed away by what it has opened, or by the keyboard. */
function isInPlace({ target, x, y }: Tap) {
  const hit = document.elementFromPoint(x, y)
  return !!hit && controlOf(hit) === target
}

const controlOf = (element: Element) =>
  element.closest('button, label, article, [role="spinbutton"]') ?? element

const isBack = (target: Element) => target.matches('[aria-label="返回"]')
