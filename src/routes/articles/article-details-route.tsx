import { useState } from 'react'
import { articleApi } from '#/api/article-api'
import { useLoad } from '#/common/loading/use-load'
import { webAddress, withAppVersion } from '#/common/navigation/web-address'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { closeOnceShared } from '#/common/sharing/share-outcome'
import { getWeChatImage, weChatUtils } from '#/common/sharing/wechat-utils'
import type { Scene } from '#/platform/other-apps/wechat'
import { ReloadButton } from '#/widgets/controls/bar-buttons'
import { SuccessButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { ButtonBar } from '#/widgets/frame/button-bar'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { useLayer } from '#/widgets/frame/use-layer'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { WebFrame } from '#/widgets/web/web-frame'
import Aperture from '~icons/ph/aperture'
import WeChat from '~icons/simple-icons/wechat'

/** An article as its readers will see it, with the user as their contact. */
export function ArticleDetailsRoute({ unicode }: { unicode: string }) {
  const { close } = useLayer()
  const article = useLoad({ load: articleApi.articleDetails, query: { unicode } })
  const [reloads, setReloads] = useState(0)
  const address = webAddress('/webapp/#/article/detail', unicode, profileNotifier.user?.unicode)

  async function onShareToWX(scene: Scene) {
    const { title, content: description, thumbUrl } = article.data ?? {}
    const thumbnail = await runWithOverlay('加载中...', getWeChatImage(thumbUrl))
    await closeOnceShared(
      weChatUtils.shareLink(address, { title, description, thumbnail, scene }),
      close,
    )
  }

  return (
    <Screen
      header={
        <AppBar
          centerTitle
          title="宣传文章"
          actions={<ReloadButton onPressed={() => setReloads(reloads + 1)} />}
        />
      }
      footer={
        article.data && (
          <ButtonBar className="grid grid-cols-2 gap-2">
            <SuccessButton className="gap-2" onPressed={() => onShareToWX('session')}>
              <WeChat className="size-6" />
              分享给好友
            </SuccessButton>
            <SuccessButton className="gap-2" onPressed={() => onShareToWX('timeline')}>
              <Aperture className="size-6" />
              分享朋友圈
            </SuccessButton>
          </ButtonBar>
        )
      }
    >
      <LoadView loaded={article}>
        {() => <WebFrame key={reloads} title="宣传文章" address={withAppVersion(address)} />}
      </LoadView>
    </Screen>
  )
}
