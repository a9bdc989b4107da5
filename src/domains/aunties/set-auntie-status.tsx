import { auntieApi } from '#/api/auntie-api'
import { ValueController } from '#/base/value-controller'
import { changeEverywhere } from '#/common/lists/paged-list'
import { showToast } from '#/common/navigation/toast'
import type { Auntie } from '#/models/auntie'
import { AuntieStatus } from '#/models/statuses'
import { ChoiceSingleTile } from '#/widgets/form/choice-single-tile'
import { showFormPopup } from '#/widgets/form/form-popup'
import { StringInputTile } from '#/widgets/form/input-tile'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** Nobody gets onto the blacklist here: that has a form of its own. */
const statuses = AuntieStatus.values.filter(status => status !== AuntieStatus.banned)

/** Lets the user change how an auntie stands, and gives the new status. */
export function setAuntieStatus(
  { unicode = '', status: current = AuntieStatus.awaiting }: Auntie,
  title = '修改阿姨状态',
) {
  const isBanned = current === AuntieStatus.banned
  const status = new ValueController(isBanned ? AuntieStatus.awaiting : current)
  const comment = new ValueController<string>()

  async function save() {
    if (isBanned && !comment.value) {
      showToast('请填写原因', { gravity: 'bottom' })
      return undefined
    }
    const saved = await runWithOverlay(
      '正在保存...',
      auntieApi.setAuntieStatus({ unicode, auntiestatus: status.value, comment: comment.value }),
    )
    if (!saved) return undefined
    changeEverywhere<Auntie>(unicode, auntie => ({ ...auntie, status: status.value }))
    return status.value
  }

  return showFormPopup({
    title,
    onSave: save,
    children: (
      <>
        <ChoiceSingleTile
          label="状态"
          required
          pickerType="cupertino"
          choices={statuses}
          controller={status}
        />
        <StringInputTile
          label="原因"
          required={isBanned}
          hintText="将阿姨设置为黑名单或者取消设置黑名称必须填写原因"
          keyboardType="multiline"
          controller={comment}
        />
      </>
    ),
  })
}
