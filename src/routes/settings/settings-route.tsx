import { push } from '#/common/navigation/navigator'
import { BottomBar } from '#/domains/shell/bottom-bar'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'

export function SettingsRoute() {
  return (
    <Screen header={<AppBar centerTitle title="设置" />} footer={<BottomBar tab="/home" />}>
      <PrimaryButton className="m-auto" onPressed={() => push('/aboutus')}>
        关于我们
      </PrimaryButton>
    </Screen>
  )
}
