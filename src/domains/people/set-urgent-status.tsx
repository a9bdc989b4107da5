import { auntieApi } from '#/api/auntie-api'
import { ValueController } from '#/base/value-controller'
import { changeEverywhere } from '#/common/lists/paged-list'
import type { Auntie } from '#/models/auntie'
import type { Customer } from '#/models/customer'
import { UrgentStatus } from '#/models/statuses'
import { ChoiceSingleLabelTile } from '#/widgets/form/choice-single-label-tile'
import { showFormPopup } from '#/widgets/form/form-popup'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** Lets the user say how urgent an auntie is, and gives the new urgency. */
export function setAuntieUrgentStatus(auntie: Auntie) {
  return setUrgentStatus('修改阿姨紧急状态', auntie, urgentstatus =>
    auntieApi.setUrgentStatus({ unicode: auntie.unicode, urgentstatus }),
  )
}

function setUrgentStatus(
  title: string,
  { unicode = '', urgent: current = UrgentStatus.normal }: Auntie | Customer,
  send: (urgent?: UrgentStatus) => Promise<unknown>,
) {
  const urgent = new ValueController<UrgentStatus>(current)

  async function save() {
    if (!(await runWithOverlay('正在保存...', send(urgent.value)))) return undefined
    changeEverywhere<Auntie | Customer>(unicode, row => ({ ...row, urgent: urgent.value }))
    return urgent.value
  }

  return showFormPopup({
    title,
    onSave: save,
    children: (
      <ChoiceSingleLabelTile
        label="状态"
        required
        choices={UrgentStatus.values}
        controller={urgent}
      />
    ),
  })
}
