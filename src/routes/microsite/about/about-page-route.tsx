import { useState } from 'react'
import { micrositeApi } from '#/api/microsite-api'
import { ValueController } from '#/base/state/value-controller'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { Media } from '#/common/uploads/media'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { LinkTile } from '#/widgets/form/link-tile'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { showLoading } from '#/widgets/overlays/dialogs'
import { BlocksPage } from './blocks-page'

/** The micro-site's contact page: its banner, and the way to its blocks. */
export function MicroSiteAboutPageRoute() {
  const page = useLoad({ load: micrositeApi.getAboutPage })
  return (
    <Screen header={<AppBar centerTitle title="微网站联系我们页" />}>
      {page.data ? (
        <CardStack>
          <FormGroup>
            <BannerTile stored={page.data.bannerImage} />
            <LinkTile label="微网站联系我们页设置" onPressed={() => pushPage(<BlocksPage />)} />
          </FormGroup>
        </CardStack>
      ) : (
        <ReloadableView loaded={page} />
      )}
    </Screen>
  )
}

/** There is no button that saves: that is the upload's last step, and "重新上传" repeats it too. */
function BannerTile({ stored }: { stored?: string }) {
  const [banner] = useState(() => new ValueController(Media.stored(stored)))
  return (
    <ChoiceSingleMediaTile
      label="顶部广告图"
      controller={banner}
      retouch
      register={saveBanner}
      loadStored={async () => Media.stored((await micrositeApi.getAboutPage()).bannerImage)}
      failedText="顶部广告图Logo上传失败，请重新上传"
      onUploadSuccess={() => showToast('保存成功')}
    />
  )
}

function saveBanner(bannerImage: string) {
  const hideLoading = showLoading('正在保存')
  return micrositeApi.saveAboutPage({ bannerImage }).finally(hideLoading)
}
