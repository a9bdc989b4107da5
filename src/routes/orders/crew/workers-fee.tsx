import { format } from '#/base/dates/dates'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import { type Crew, isLeader, type Visit, withFees } from '#/models/orders/crew'
import { JobHeader } from '#/routes/orders/components/job-header'
import { FormGroup } from '#/widgets/form/form-group'
import { DoubleInputTile } from '#/widgets/form/inputs/input-tile'
import { checkForm } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ValueRow } from '#/widgets/frame/value-row'
import { LeaderFlag } from './leader-flag'

type Fees = Crew['workerFees']

interface WorkersFeeProps {
  /** A visit that has no time yet can still have commissions. */
  visit: Partial<Visit>
  crew: Crew
  /** Hears of what is typed, whether it is confirmed or not. */
  onTyped?: (workerFees: Fees) => void
  /**
   * Runs before the page closes, and is told which commissions were changed here. Unless it succeeds
   * the page stays, with all that was entered.
   */
  save?: (crew: Crew, changed: Fees) => Promise<boolean>
}

/** Asks for the commission of each worker. Gives the crew with them, or nothing after going back. */
export function showWorkersFee(props: WorkersFeeProps) {
  return pushPage<Crew>(close => <WorkersFee {...props} close={close} />)
}

function WorkersFee(props: WorkersFeeProps & { close: Close<Crew> }) {
  const { visit, crew, onTyped, save, close } = props
  const form = useForm<Fees>(withFees(crew).workerFees)

  async function finish() {
    if (!checkForm(form)) return
    const paid = withFees(crew, form.read())
    if (Object.values(paid.workerFees).some((fee = 0) => fee < 0)) {
      return showToast('请给服务人员分配提成')
    }
    if (!crew.workers.length) return close()
    if (!save || (await save(paid, form.readChanges()))) return close(paid)
    // It may be stored all the same: what was there before would then be a change.
    form.doubt()
  }

  return (
    <Screen
      header={<AppBar centerTitle title="设置提成" />}
      footer={<BottomButton onPressed={finish}>确认</BottomButton>}
    >
      <ServiceCommissionHeader visit={visit} />
      <CardStack>
        <FormGroup title="设置提成" note="如不确认,可先设置0元,次月10日(含)结束前再设置">
          {crew.workers.map(staff => {
            const fee = form.rows[staff.unicode]
            return (
              fee && (
                <DoubleInputTile
                  key={staff.unicode}
                  prefix={<LeaderFlag isLeader={isLeader(crew, staff)} />}
                  label={staff.name}
                  hintText="请输入提成(元)"
                  controller={fee}
                  onValueChanged={() => onTyped?.(form.read())}
                />
              )
            )
          })}
        </FormGroup>
      </CardStack>
    </Screen>
  )
}

function ServiceCommissionHeader({ visit }: Pick<WorkersFeeProps, 'visit'>) {
  return (
    <JobHeader>
      <ValueRow label="服务时间：">{format(visit.serviceTime)}</ValueRow>
      <ValueRow label="项目名称：">{visit.jobName}</ValueRow>
      <ValueRow label="客户姓名：">{visit.contactName}</ValueRow>
      <ValueRow label="客户地址：">{visit.address}</ValueRow>
    </JobHeader>
  )
}
