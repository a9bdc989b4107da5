import { useObjectUrl } from '#/base/pictures/use-object-url'
import { useNotifier } from '#/base/state/use-notifier'
import { useLoad } from '#/common/loading/use-load'
import { push } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { webAddress } from '#/common/navigation/web-address'
import { clearPictures } from '#/common/pictures/picture-cache'
import { paintQrcode } from '#/common/pictures/qrcode-painter'
import { clearCaches } from '#/common/reference/clear-caches'
import { isDebug, versionText } from '#/common/session/global'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { signOut } from '#/domains/shell/sign-out'
import { FormGroup } from '#/widgets/form/form-group'
import { LinkTile } from '#/widgets/form/link-tile'
import { TextTile } from '#/widgets/form/text-tile'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card, CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { RowArrow } from '#/widgets/icons/row-arrow'

const { VITE_PRODUCT_NAME, VITE_DOWNLOAD_ADDRESS, VITE_DEBUG_MOBILES } = import.meta.env

export function AboutUsRoute() {
  const { company, debugMode } = useNotifier(profileNotifier, ({ company, debugMode }) => ({
    company,
    debugMode,
  }))

  function clearCache() {
    clearCaches()
    clearPictures()
    showToast('清除成功')
  }

  return (
    <Screen header={<AppBar centerTitle title="关于" />}>
      <CardStack>
        <Card className="flex flex-col items-center gap-3 py-6">
          <DownloadCode />
          <p className="text-balance text-center text-hint">
            扫描二维码, 您的朋友也可以下载{VITE_PRODUCT_NAME}App!
          </p>
        </Card>
        <FormGroup>
          <LinkTile label="隐私政策和用户协议" onPressed={() => push('/privacy')} />
          <LinkTile label="清除缓存" onPressed={clearCache} />
          <TextTile
            label="版本更新"
            hintText={
              <span className="text-hint">
                {versionText(debugMode)}
                {debugMode && ' - [调试]'}
              </span>
            }
            suffixIcon={<RowArrow />}
          />
        </FormGroup>
        <Card onPressed={signOut}>
          <span className="block text-center text-accent text-base">退出登录</span>
        </Card>
      </CardStack>
      <footer className="mt-auto px-3 pt-6 pb-[max(24px,env(safe-area-inset-bottom))] text-center">
        <p className="text-accent">{company?.name}</p>
        <p className="mt-1 text-hint text-xs">晨帆信息科技有限公司提供技术支持</p>
      </footer>
    </Screen>
  )
}

/** For developers it is also the switch of the debug mode. */
function DownloadCode() {
  const code = useLoad({
    load: (address: string) => paintQrcode(address),
    query: VITE_DOWNLOAD_ADDRESS || webAddress('/'),
  })
  const address = useObjectUrl(code.data)
  const mobile = useNotifier(profileNotifier, ({ user }) => user?.mobile)
  const isSwitch = isDebug || (!!mobile && VITE_DEBUG_MOBILES.split(',').includes(mobile))

  const Box = isSwitch ? 'button' : 'div'
  return (
    <Box
      className="box-content size-30 rounded-lg bg-white p-1.5"
      onClick={isSwitch ? switchDebugMode : undefined}
    >
      {address && <img src={address} alt="下载二维码" />}
    </Box>
  )
}

function switchDebugMode() {
  profileNotifier.debugMode = !profileNotifier.debugMode
  showToast(profileNotifier.debugMode ? 'Debug模式已启用' : 'Debug模式已关闭')
}
