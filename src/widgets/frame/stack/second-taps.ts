/** In milliseconds. People tap twice up to 600 apart, and nobody finds his way on a new screen faster. */
const pause = 700
/** How far from the first tap a second one lands, in pixels. */
const reach = 30

/** The last tap that was not dropped. */
let last: { x: number; y: number; isBack: boolean } | undefined
/** When something else came under the finger, if anything has since that tap. */
let changedAt = -Infinity

/** To be called when something else comes under the finger: a second tap is not meant for that. */
export function dropSecondTap() {
  changedAt = performance.now()
}

/** To be called when back is pressed elsewhere than on the screen: no tap brought what is uncovered. */
export function forgetTap() {
  last = undefined
}

export function listenToTaps() {
  // Gives a field the focus, and opens a list of the system's.
  addEventListener('mousedown', dropIfStray, { capture: true })
  addEventListener('click', dropIfStray, { capture: true })
}

function dropIfStray(event: MouseEvent) {
  const { type, target, detail, clientX: x, clientY: y, timeStamp } = event
  // Keys, screen readers and labels click without a finger.
  if (!detail) return
  const isBack = target instanceof Element && !!target.closest('[aria-label="返回"]')
  const isSecond = last && Math.hypot(x - last.x, y - last.y) < reach
  // Back can be tapped again and again.
  if (isSecond && timeStamp < changedAt + pause && !(isBack && last?.isBack)) {
    event.preventDefault()
    event.stopPropagation()
  } else if (type === 'click') {
    last = { x, y, isBack }
    changedAt = -Infinity
  }
}
