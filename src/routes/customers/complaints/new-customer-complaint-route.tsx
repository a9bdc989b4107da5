import { customerApi } from '#/api/customer-api'
import type { RouteProps } from '#/common/navigation/route-types'
import { basicsUtils } from '#/common/reference/basics-utils'
import type { ComplaintType } from '#/models/values/reference-values'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'

/** Takes down what a customer complains of in the auntie of a contract. The service checks it. */
export function NewCustomerComplaintRoute({
  args: { customer, auntie, contractUnicode, contractAuntieId },
}: RouteProps<'/customers/complaints/new'>) {
  const form = useForm<{ type: ComplaintType; remark: string }>()
  return (
    <FormScreen
      form={form}
      title="客户投诉"
      buttonText="投 诉"
      save={({ type, remark }) =>
        customerApi.newComplaint({
          customerUnicode: customer.unicode,
          auntieUnicode: auntie.unicode,
          contractUnicode,
          contractAuntieId,
          type: type?.code,
          remark,
        })
      }
      savedText="投诉成功"
    >
      <FormGroup>
        <ChoiceSingleLabelTile
          label="投诉原因"
          choices={basicsUtils.complaintTypes}
          crossAxisCount={2}
          controller={form.rows.type}
        />
        <StringInputTile
          label="备注"
          hintText="备注一下吧..."
          keyboardType="multiline"
          controller={form.rows.remark}
        />
      </FormGroup>
    </FormScreen>
  )
}
