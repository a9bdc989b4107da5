import { auntieApi } from '#/api/auntie-api'
import { ValueController } from '#/base/value-controller'
import type { Auntie } from '#/models/auntie'
import { UrgentStatus } from '#/models/statuses'
import { showFormPopup } from './pickers/form-popup'
import { runWithOverlay } from './run-with-overlay'
import { ChoiceSingleLabelTile } from './tiles/choice-single-label-tile'

/** Lets the user say how urgent an auntie is, and gives the new urgency. */
export const setAuntieUrgentStatus = ({ unicode, urgent }: Auntie) =>
  setUrgentStatus('修改阿姨紧急状态', urgent, urgentstatus =>
    auntieApi.setUrgentStatus({ unicode, urgentstatus }),
  )

function setUrgentStatus(
  title: string,
  current: UrgentStatus | undefined,
  send: (urgent?: UrgentStatus) => Promise<unknown>,
) {
  const urgent = new ValueController<UrgentStatus>(current ?? UrgentStatus.normal)
  return showFormPopup({
    title,
    onSave: async () => (await runWithOverlay('正在保存...', send(urgent.value))) && urgent.value,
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
