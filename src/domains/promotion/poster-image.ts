import { showToast } from '#/common/navigation/toast'
import { captureCard } from '#/common/pictures/capture-card'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** The poster as a PNG of three times its size; nothing after a failure, of which the user is told. */
export async function getPosterImageBinary(poster: HTMLElement | null) {
  const picture = poster && (await runWithOverlay('正在生成海报...', captureCard(poster)))
  if (!picture) showToast(poster ? '海报生成失败, 请重试!' : '海报尚未生成, 请稍后重试!')
  return picture ?? undefined
}
