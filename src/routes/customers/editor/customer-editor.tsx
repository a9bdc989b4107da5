import { customerApi } from '#/api/customer-api'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { uploadedAs } from '#/common/uploads/upload-checks'
import { keepTypedPhones } from '#/domains/people/call-masked-phone'
import { MainBar } from '#/domains/shell/main-bar'
import { ExtraDataButtons } from '#/widgets/form/extra-data'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { useForm } from '#/widgets/form/use-form'
import { BasicRows } from './basic-rows'
import {
  type CustomerValues,
  editRequest,
  loadStored,
  requestOf,
  type StoredCustomer,
  valuesOf,
} from './customer-values'
import { HouseholdRows, useHousehold } from './household-rows'
import { RequirementRows, useRequirements } from './requirement-rows'

export function NewCustomerRoute() {
  return <CustomerForm />
}

export function EditCustomerRoute({ args: { unicode } }: RouteProps<'/customers/edit'>) {
  const customer = useLoad({ load: loadStored, query: unicode })
  if (!customer.data) return <PendingFormScreen title="编辑客户" loaded={customer} />
  return <CustomerForm customer={customer.data} />
}

interface CustomerFormProps {
  /** None for a new one. */
  customer?: StoredCustomer
}

function CustomerForm({ customer }: CustomerFormProps) {
  const first = customer ? valuesOf(customer) : {}
  const form = useForm<CustomerValues>(
    first,
    customer && (() => loadStored(customer.unicode).then(valuesOf)),
  )
  const requirements = useRequirements(first)
  const household = useHousehold(first)
  const title = customer ? '编辑客户' : '新录客户'
  return (
    <FormScreen
      form={form}
      title={title}
      header={<MainBar centerTitle title={title} />}
      buttonText="保 存"
      checks={{
        code: code => !!customer && !code && '请输入客户编号',
        jobs: '请选择需求',
        reference: '请选择来源',
        name: '请输入客户姓名',
        mobile: mobile => !customer && !mobile && '请输入客户联系电话',
        // Who looks after a customer can change, but nobody knows how the service is told of no one.
        staff: staff => !!customer?.staff && !staff && '请选择客户归属',
        idcardImage: uploadedAs('身份证'),
      }}
      save={values => customerApi.save(customer ? editRequest(form, customer) : requestOf(values))}
      onSaved={(_, { mobile, emergencyMobile }) =>
        customer && keepTypedPhones('customer', { ...customer, mobile, emergencyMobile })
      }
    >
      <BasicRows rows={form.rows} stored={customer} />
      <RequirementRows rows={form.rows} extras={requirements} />
      <HouseholdRows rows={form.rows} extras={household} />
      <ExtraDataButtons heading="增加用工需求:" extras={requirements} />
      <ExtraDataButtons heading="增加客户情况:" extras={household} />
    </FormScreen>
  )
}
