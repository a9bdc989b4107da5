import { auntieApi } from '#/api/auntie-api'
import { customerApi } from '#/api/customer-api'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import type { Auntie } from '#/models/aunties/auntie'
import type { Customer } from '#/models/customers/customer'
import { UrgentStatus } from '#/models/values/statuses'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { FormPopup } from '#/widgets/form/form-popup'
import { useForm } from '#/widgets/form/use-form'

/** Lets the user say how urgent an auntie is, and gives the new urgency. */
export function setAuntieUrgentStatus({ unicode, urgent }: Auntie) {
  return pushPopup<UrgentStatus>(close => (
    <UrgencyForm
      title="修改阿姨紧急状态"
      urgent={urgent}
      send={urgent => auntieApi.setUrgentStatus({ unicode, urgent })}
      close={close}
    />
  ))
}

/** The same for a customer. */
export function setCustomerUrgentStatus({ unicode, urgent }: Customer) {
  return pushPopup<UrgentStatus>(close => (
    <UrgencyForm
      title="修改客户紧急状态"
      urgent={urgent}
      send={urgent => customerApi.setUrgentStatus({ unicode, urgent })}
      close={close}
    />
  ))
}

interface UrgencyFormProps {
  title: string
  urgent?: UrgentStatus
  send: (urgent: UrgentStatus) => Promise<unknown>
  close: Close<UrgentStatus>
}

function UrgencyForm({ title, urgent, send, close }: UrgencyFormProps) {
  const form = useForm<{ urgent: UrgentStatus }>({ urgent: urgent ?? UrgentStatus.normal })
  return (
    <FormPopup
      form={form}
      title={title}
      checks={{ urgent: '请选择状态' }}
      save={({ urgent }) => send(urgent)}
      savedText="修改成功"
      onSaved={(_, { urgent }) => close(urgent)}
    >
      <ChoiceSingleLabelTile
        label="状态"
        choices={UrgentStatus.values}
        // A complaint is nothing to choose, also for who has one.
        extraChoices={[]}
        controller={form.rows.urgent}
      />
    </FormPopup>
  )
}
