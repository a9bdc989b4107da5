import { useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { pushPopup } from '#/common/navigation/navigator'
import { copyText } from '#/common/sharing/copy-text'
import { closeOnceShared } from '#/common/sharing/share-outcome'
import { weChatUtils } from '#/common/sharing/wechat-utils'
import type { Scene } from '#/platform/other-apps/wechat'
import { Switch } from '#/widgets/controls/switch'
import { TabPages } from '#/widgets/frame/tab-pages'
import { useLayer } from '#/widgets/frame/use-layer'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { LogoPanel } from '#/widgets/share/logo-panel'
import { shareLogos } from '#/widgets/share/share-logos'
import CaretUp from '~icons/ph/caret-up'
import type { CardProps } from './card-parts'
import { DetailsCard } from './details-card'
import { resumeMaterial } from './resume-material'
import { SimpleCard } from './simple-card'

/** Sends an auntie's resume to WeChat, as a link or as the picture of a card. */
export const shareResume = (unicode: string) => pushPopup(<ResumeShareView unicode={unicode} />)

/** Nothing when it cannot be drawn. */
const capture = (card: HTMLElement) =>
  import('#/common/pictures/capture-card').then(m => m.captureCard(card)).catch(() => undefined)

function ResumeShareView({ unicode }: { unicode: string }) {
  const { close } = useLayer()
  const [material] = useState(() => resumeMaterial(unicode))
  const [preview, setPreview] = useState<CardProps>()
  const [page, setPage] = useState(0)
  const selectedCard = useRef<HTMLDivElement>(null)
  const isDetailed = page === 0

  async function showPreview() {
    const card = await runWithOverlay('加载中...', material.card())
    flushSync(() => setPreview(card))
  }

  async function shareLink(scene: Scene) {
    const message = await runWithOverlay('加载中...', material.message())
    if (!message) return
    const { url, introduction, ...texts } = message
    const isShared = await weChatUtils.shareLink(url, { ...texts, scene })
    if (!isWhiteSpaceOrNull(introduction)) await copyText(introduction, '复制阿姨简介已复制')
    await closeOnceShared(isShared, close)
  }

  async function shareCard(scene: Scene) {
    if (!preview) await showPreview()
    if (!selectedCard.current) return
    const picture = await runWithOverlay('加载中...', capture(selectedCard.current))
    await closeOnceShared(!!picture && weChatUtils.shareBinaryImage(picture, { scene }), close)
  }

  const ways = [
    { scene: 'session', name: '微信好友' },
    { scene: 'timeline', name: '微信朋友圈' },
  ] as const

  return (
    <LogoPanel
      label="分享"
      title={
        <>
          {preview && (
            <div className="-mx-2 flex bg-page">
              <TabPages index={page} onSwipe={setPage} isEager>
                {[DetailsCard, SimpleCard].map((Card, place) => (
                  // The card keeps its full size for the picture, and is only shown smaller.
                  <div
                    key={Card.name}
                    className="flex h-96 justify-center pt-3 [@media(max-height:640px)]:h-81"
                  >
                    <div className="h-150 shrink-0 origin-top scale-60 overflow-clip rounded-card shadow-lg [@media(max-height:640px)]:scale-50">
                      <Card {...preview} ref={place === page ? selectedCard : undefined} />
                    </div>
                  </div>
                ))}
              </TabPages>
            </div>
          )}
          <div className="sticky bottom-0 -mx-2 flex items-center gap-2 bg-card px-3">
            <button
              type="button"
              aria-expanded={!!preview}
              className="flex min-h-12 flex-1 items-center gap-1 text-left active:opacity-60"
              onClick={() => (preview ? setPreview(undefined) : showPreview())}
            >
              点击预览阿姨名片
              <CaretUp className={`size-4 text-hint ${preview ? 'rotate-180' : ''}`} />
            </button>
            <label
              className={`flex items-center gap-2 ${isDetailed ? 'text-accent' : 'text-hint'}`}
            >
              {isDetailed ? '详细简历名片' : '简约简历名片'}
              <Switch checked={isDetailed} onChange={isOn => setPage(isOn ? 0 : 1)} />
            </label>
          </div>
        </>
      }
      cells={[
        ...ways.map(({ scene, name }) => ({
          caption: name,
          logo: shareLogos[scene],
          onPressed: () => shareLink(scene),
        })),
        ...ways.map(({ scene, name }) => ({
          caption: `分享名片到\n${name}`,
          logo: shareLogos[scene],
          band: '名片' as const,
          onPressed: () => shareCard(scene),
        })),
      ]}
    />
  )
}
