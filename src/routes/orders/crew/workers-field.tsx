import { toStringAsGood } from '#/base/numbers'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { type Crew, feeOf, isLeader, noCrew, type Visit } from '#/models/orders/crew'
import { confirmed } from '#/models/route-result'
import { ChoiceTile } from '#/widgets/form/choices/choice-tile'
import { LeaderFlag } from './leader-flag'
import { showWorkersFee } from './workers-fee'
import { showWorkersPicker } from './workers-picker'

interface WorkersFieldProps {
  controller: ValueController<Crew>
  /** What the form says of the visit. Where it lacks something, it says so and gives nothing. */
  visit: () => Visit | undefined
}

/** The row "服务人员" of a form, and below it who is picked: a tap on them changes their commissions. */
export function WorkersField({ controller: given, visit: readVisit }: WorkersFieldProps) {
  const [controller, crew = noCrew] = useController(given)

  async function ask(show: typeof showWorkersPicker) {
    const visit = readVisit()
    return visit && show({ visit, crew })
  }

  async function changeFees() {
    const changed = await ask(showWorkersFee)
    if (changed) controller.value = changed
  }

  return (
    <div>
      <ChoiceTile
        label="服务人员"
        hintText="请选择服务人员"
        valueFormatter={() => '选择服务人员'}
        controller={controller}
        onShowPicker={() => ask(showWorkersPicker).then(confirmed)}
      />
      {crew.workers.length > 0 && <WorkersViewer crew={crew} onPressed={changeFees} />}
    </div>
  )
}

function WorkersViewer({ crew, onPressed }: { crew: Crew; onPressed: () => void }) {
  return (
    <div className="px-3 pb-3">
      <button
        type="button"
        className="w-full rounded-card bg-hint/10 px-3 py-1.5 text-left active:bg-hint/20"
        onClick={onPressed}
      >
        {crew.workers.map(staff => (
          <span key={staff.unicode} className="flex min-h-8 items-center">
            <LeaderFlag isLeader={isLeader(crew, staff)} />
            <span className="min-w-0 flex-1">{staff.name}</span>
            <span className="shrink-0">提成：{toStringAsGood(feeOf(crew, staff) ?? 0, 2)}元</span>
          </span>
        ))}
      </button>
    </div>
  )
}
