import { captureCard } from '#/common/pictures/capture-card'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** The poster as a PNG of three times its size; nothing where it is not there or cannot be drawn. */
export async function getPosterImageBinary(poster: HTMLElement | null) {
  if (!poster) return undefined
  return runWithOverlay('正在生成海报...', captureCard(poster), call => call)
}
