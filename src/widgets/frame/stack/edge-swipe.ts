import type { Layer } from '#/base/state/page-stack'
import { forgetTap } from './second-taps'

const edgeWidth = 24
/** In pixels a millisecond. */
const flickSpeed = 0.4

interface Drag {
  from: { x: number; y: number }
  way: number
  speed: number
  at: number
  /** Once it is clear that the finger does not scroll. */
  uncovered?: Element[]
}

/** Lets a page follow a finger from its left edge, and go back when it is let go far or fast enough. */
export function goBackOnEdgeSwipe(
  page: HTMLElement,
  layer: Pick<Layer, 'stack' | 'leaving' | 'onBack'>,
) {
  let drag: Drag | undefined

  function start({ touches, target, timeStamp }: TouchEvent) {
    const [touch] = touches
    if (!touch || touches.length > 1) return
    // Its numbers only: an iPhone moves the same object along with the finger.
    const from = { x: touch.clientX, y: touch.clientY }
    const isAtEdge = from.x - page.getBoundingClientRect().left < edgeWidth
    const canGoBack = layer.stack.top === layer && layer.stack.root !== layer && !layer.onBack
    const isTaken = target instanceof Element && target.closest('[data-movable]')
    drag = isAtEdge && canGoBack && !isTaken ? { from, way: 0, speed: 0, at: timeStamp } : undefined
  }

  function move(event: TouchEvent) {
    const [touch] = event.touches
    if (!drag || !touch) return
    const way = Math.max(0, touch.clientX - drag.from.x)
    if (!drag.uncovered && way <= Math.abs(touch.clientY - drag.from.y)) {
      drag = undefined
      return
    }
    drag.uncovered ??= uncover(page)
    // Neither tabs nor lists on the page get this finger.
    event.preventDefault()
    event.stopPropagation()
    drag.speed = (way - drag.way) / Math.max(1, event.timeStamp - drag.at)
    drag.way = way
    drag.at = event.timeStamp
    page.style.transform = `translateX(${way}px)`
  }

  async function end({ type, timeStamp }: TouchEvent) {
    if (!drag?.uncovered) return
    const { way, speed, at, uncovered } = drag
    drag = undefined
    const isFlick = Math.abs(speed) > flickSpeed && timeStamp - at < 100
    const isMeant = isFlick ? speed > 0 : way > page.clientWidth / 2
    // A page that leaves moves on from where it is.
    if (type === 'touchend' && isMeant && layer.stack.top === layer) {
      forgetTap()
      layer.stack.back()
    }
    if (!layer.leaving) await settle(page)
    for (const below of uncovered) below.removeAttribute('data-uncovered')
  }

  page.addEventListener('touchstart', start, { capture: true, passive: true })
  page.addEventListener('touchmove', move, { capture: true, passive: false })
  page.addEventListener('touchend', end)
  page.addEventListener('touchcancel', end)
}

/** Shows the page below, with the popups that stand on it. */
function uncover(page: HTMLElement) {
  page.toggleAttribute('data-dragged', true)
  const uncovered: Element[] = []
  for (let below = page.previousElementSibling; below; below = below.previousElementSibling) {
    below.toggleAttribute('data-uncovered', true)
    uncovered.push(below)
    if (below.matches('[data-kind="page"]')) break
  }
  return uncovered
}

async function settle(page: HTMLElement) {
  const transform = [page.style.transform, 'none']
  page.style.transform = ''
  await page.animate({ transform }, { duration: 200, easing: 'ease-out' }).finished
  page.removeAttribute('data-dragged')
}
