import { push } from '#/common/navigation/navigator'
import { BottomBar } from '#/domains/shell/bottom-bar'
import { MainBar } from '#/domains/shell/main-bar'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { Screen } from '#/widgets/frame/screen'

export function SettingsRoute() {
  return (
    <Screen header={<MainBar centerTitle title="设置" />} footer={<BottomBar tab="/home" />}>
      <PrimaryButton className="m-auto" onPressed={() => push('/aboutus')}>
        关于我们
      </PrimaryButton>
    </Screen>
  )
}
