import { closeOnceSaved, closeOnceShared } from '#/common/sharing/share-outcome'
import { weChatUtils } from '#/common/sharing/wechat-utils'
import type { Scene } from '#/platform/other-apps/wechat'
import { useLayer } from '#/widgets/frame/use-layer'
import { LogoPanel } from '#/widgets/share/logo-panel'
import { shareLogos } from '#/widgets/share/share-logos'

/** Sends or saves a poster, which is drawn anew for each try. */
export function PosterShareRoute({ getPicture }: { getPicture: () => Promise<Blob | undefined> }) {
  const { close } = useLayer()

  async function onShareToWX(scene: Scene) {
    const picture = await getPicture()
    if (picture) await closeOnceShared(weChatUtils.shareBinaryImage(picture, { scene }), close)
  }

  async function onSave() {
    const picture = await getPicture()
    if (picture) await closeOnceSaved(picture, close)
  }

  return (
    <LogoPanel
      label="分享海报"
      cells={[
        { caption: '微信好友', logo: shareLogos.session, onPressed: () => onShareToWX('session') },
        {
          caption: '微信朋友圈',
          logo: shareLogos.timeline,
          onPressed: () => onShareToWX('timeline'),
        },
        { caption: '保存到本地', logo: shareLogos.download, onPressed: onSave },
      ]}
    />
  )
}
