import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { pushPopup } from '#/common/navigation/navigator'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { CheckedLabel } from '#/widgets/controls/checked-label'
import { useLayer } from '#/widgets/frame/use-layer'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'
import Sparkle from '~icons/ph/sparkle'
import { hasPhrase, phrases, togglePhrase } from './introduce-phrases'

interface QuickIntroduceProps {
  /** Of her introduction. */
  controller: ValueController<string>
}

/** Opens ready phrases, each of which a tap writes into her introduction or takes out again. */
export function QuickIntroduceButton({ controller }: QuickIntroduceProps) {
  return (
    <PrimaryButton
      size="small"
      buttonType="outline"
      isRound
      className="gap-1 text-sm"
      onPressed={() => pushPopup(<QuickIntroduce controller={controller} />)}
    >
      <Sparkle className="size-3.5" />
      快捷输入
    </PrimaryButton>
  )
}

function QuickIntroduce({ controller: given }: QuickIntroduceProps) {
  const { close } = useLayer()
  const [controller, text = ''] = useController(given)
  return (
    <BottomPanel label="快捷输入" extent={300}>
      <div className="grid min-h-0 flex-1 grid-cols-4 content-start gap-2 overflow-y-auto p-2.5">
        {phrases.map(phrase => (
          <CheckedLabel
            key={phrase}
            isChecked={hasPhrase(text, phrase)}
            onPressed={() => {
              controller.value = togglePhrase(text, phrase)
            }}
          >
            <AutoSizeText>{phrase}</AutoSizeText>
          </CheckedLabel>
        ))}
      </div>
      <PrimaryButton size="large" buttonType="outline" className="m-2" onPressed={close}>
        取消
      </PrimaryButton>
    </BottomPanel>
  )
}
