import { auntieApi } from '#/api/auntie-api'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import type { Auntie } from '#/models/aunties/auntie'
import { AuntieStatus } from '#/models/values/statuses'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { FormPopup } from '#/widgets/form/form-popup'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'

/** Nobody gets onto the blacklist here: that has a form of its own. */
const statuses = AuntieStatus.values.filter(status => status !== AuntieStatus.banned)

/** Lets the user change how an auntie stands, and gives the new status. */
export function setAuntieStatus(auntie: Auntie, title = '修改阿姨状态') {
  return pushPopup<AuntieStatus>(close => <StatusForm {...{ auntie, title, close }} />)
}

interface StatusValues {
  status: AuntieStatus
  comment: string
  /** No row shows it: for the checks alone. */
  isBanned: boolean
}

/** Who takes her off the blacklist starts from the first status. */
function valuesOf({ status = AuntieStatus.awaiting }: Pick<Auntie, 'status'>) {
  const isBanned = status === AuntieStatus.banned
  return { status: isBanned ? AuntieStatus.awaiting : status, isBanned }
}

interface StatusFormProps {
  auntie: Auntie
  title: string
  close: Close<AuntieStatus>
}

function StatusForm({ auntie, title, close }: StatusFormProps) {
  const { unicode } = auntie
  const form = useForm<StatusValues>(valuesOf(auntie), () =>
    auntieApi.simpleDetails({ unicode }).then(valuesOf),
  )
  const { isBanned } = form.values
  return (
    <FormPopup
      form={form}
      title={title}
      checks={{
        // What was picked and typed was for how she stood then.
        isBanned: isBannedNow =>
          isBannedNow !== isBanned &&
          `阿姨已被${isBannedNow ? '列入' : '移出'}黑名单，请核对后再保存`,
        status: '请选择状态',
        comment: comment => isBanned && !comment && '请填写原因',
      }}
      checksGravity="bottom"
      save={({ status, comment }) => auntieApi.setAuntieStatus({ unicode, status, comment })}
      savedText="修改成功"
      onSaved={(_, { status }) => close(status)}
    >
      <ChoiceSingleTile
        label="状态"
        pickerType="cupertino"
        choices={statuses}
        controller={form.rows.status}
      />
      <StringInputTile
        label="原因"
        hintText="将阿姨设置为黑名单或者取消设置黑名称必须填写原因"
        keyboardType="multiline"
        controller={form.rows.comment}
      />
    </FormPopup>
  )
}
