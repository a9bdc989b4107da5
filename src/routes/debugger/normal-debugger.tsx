import { push, pushAndClear } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { clearBasicsCaches } from '#/common/reference/clear-caches'
import { districtUtils } from '#/common/reference/district-utils'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { profileUtils } from '#/common/session/profile-utils'
import type { Media } from '#/common/uploads/media'
import { FormGroup } from '#/widgets/form/form-group'
import { useForm } from '#/widgets/form/use-form'
import { Card } from '#/widgets/frame/card'
import { MediaSinglePickUploader } from '#/widgets/media/picking/media-single-pick-uploader'
import { ActionGrid } from './action-grid'
import { FactTile, RegistrationIdTile } from './fact-tile'

const actions = {
  从头再来: () => pushAndClear('/entrance'),
  注销再来() {
    profileUtils.forgetToken()
    void pushAndClear('/entrance')
  },
  注销不登录: profileUtils.forgetToken,
  注销到登录: profileUtils.onLogout,
  清除基础信息缓存() {
    clearBasicsCaches()
    showToast('清除基础信息缓存成功')
  },
  清除地区信息缓存() {
    districtUtils.clearCache()
    showToast('清除地区信息缓存成功')
  },
  注册页面: () => push('/register'),
  测试1: () => switchModule('hasAunties'),
  测试2: () => switchModule('hasOrders'),
}

export function NormalDebugger() {
  const { rows } = useForm<{ media: Media }>()
  return (
    <>
      <FormGroup>
        <RegistrationIdTile />
        <FactTile label="URL" value={import.meta.env.VITE_SAMPLE_VIDEO} />
      </FormGroup>
      <Card>
        <MediaSinglePickUploader
          className="h-50 w-full"
          typeLimits={['image', 'video']}
          retouch
          autoUpload={false}
          controller={rows.media}
        />
      </Card>
      <Card>
        <ActionGrid actions={actions} />
      </Card>
    </>
  )
}

/** On this phone alone: the service does not hear of it. */
function switchModule(flag: 'hasAunties' | 'hasOrders') {
  profileNotifier.changeCompany({ [flag]: profileNotifier.company?.[flag] === false })
}
