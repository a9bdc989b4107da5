import { contractApi } from '#/api/contract-api'
import { pushPage, pushPopup } from '#/common/navigation/navigator'
import { ContractStatus } from '#/models/values/statuses'
import { AbortContractRoute } from '#/routes/contracts/editor/abort-contract-route'
import {
  DangerButton,
  PrimaryButton,
  SuccessButton,
  WarningButton,
} from '#/widgets/controls/buttons'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import type { Contract } from './load-contract'

const steps = {
  start: { verb: '开始', Button: PrimaryButton },
  suspend: { verb: '暂停', Button: WarningButton },
  resume: { verb: '继续', Button: SuccessButton },
}

function nextStep({ status, lastStartTime }: Contract) {
  if (status === ContractStatus.normal) return lastStartTime ? steps.suspend : steps.start
  return status === ContractStatus.suspend ? steps.resume : undefined
}

/** Offers the one step that the service can take from where it is, and to cancel the contract. */
export async function changeStatus(
  contract: Contract,
  onChanged: (changed: Partial<Contract>) => void,
) {
  const { unicode } = contract
  const step = nextStep(contract)
  const choice = await pushPopup<'step' | 'abort'>(close => (
    <BottomPanel label="更改合同状态">
      <div className="flex gap-2 p-3">
        {step && (
          <step.Button size="large" className="flex-1" onPressed={() => close('step')}>
            {step.verb}服务
          </step.Button>
        )}
        <DangerButton size="large" className="flex-1" onPressed={() => close('abort')}>
          取消合同
        </DangerButton>
      </div>
    </BottomPanel>
  ))
  if (choice === 'abort') return pushPage(<AbortContractRoute unicode={unicode} />)
  if (!choice || !step) return

  const isPause = step === steps.suspend
  const call = isPause ? contractApi.suspend({ unicode }) : contractApi.resume({ unicode })
  const changed = isPause
    ? { status: ContractStatus.suspend }
    : { status: ContractStatus.normal, lastStartTime: new Date() }
  await runWithOverlay(`${step.verb}服务...`, call, {
    doneText: `${step.verb}成功`,
    onDone: () => onChanged(changed),
  })
}
