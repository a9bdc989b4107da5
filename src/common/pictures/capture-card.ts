import { domToBlob } from 'modern-screenshot'
import { wait } from '#/base/tasks/wait'

/** A picture that takes longer is left out. */
const patience = 15_000

/**
 * A drawn card as a PNG, `scale` times as large as it is laid out, however small it is shown. Waits
 * until its `NetworkPicture`s have come or failed: give them a `fallback` that can be sent.
 *
 * The class `light` on the card keeps it light at night. Shadows smear on iPhones: use borders.
 */
export async function captureCard(card: HTMLElement, scale = 3): Promise<Blob> {
  const latest = Date.now() + patience
  do await wait(250)
  while (isLoading(card) && Date.now() < latest)

  const size = { width: card.offsetWidth, height: card.offsetHeight }
  if (!size.width || !size.height) throw new Error('The card is not laid out')
  // The app has no fonts of its own to take along.
  return domToBlob(card, {
    ...size,
    scale,
    type: 'image/png',
    font: false,
    timeout: 2000,
    onCloneEachNode,
  })
}

/** Browsers report another `display` for a clamped text, with which its copy loses the "…". */
function onCloneEachNode(copy: Node) {
  if (copy instanceof HTMLElement && Number(copy.style.webkitLineClamp)) {
    copy.style.display = '-webkit-box'
  }
}

const isLoading = (card: HTMLElement) =>
  Array.from(card.querySelectorAll('img')).some(image => !image.src || !image.naturalWidth)
