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

interface StatusFormProps {
  auntie: Auntie
  title: string
  close: Close<AuntieStatus>
}

function StatusForm({ auntie: { unicode, status }, title, close }: StatusFormProps) {
  const isBanned = status === AuntieStatus.banned
  const form = useForm<{ status: AuntieStatus; comment: string }>(
    { status: status && !isBanned ? status : AuntieStatus.awaiting },
    // Who takes her off the blacklist wants another status than the stored one.
    isBanned
      ? undefined
      : async () => ({ status: (await auntieApi.simpleDetails({ unicode })).status }),
  )
  return (
    <FormPopup
      form={form}
      title={title}
      checks={{
        status: '请选择状态',
        comment: comment => isBanned && !comment && '请填写原因',
      }}
      checksGravity="bottom"
      save={values => auntieApi.setAuntieStatus({ unicode, ...values })}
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
