import { orderApi } from '#/api/order-api'
import { equals } from '#/base/equals'
import type { RouteProps } from '#/common/navigation/route-types'
import { checkLocation } from '#/domains/orders/addresses/address-editor'
import { BorderButton } from '#/domains/orders/components/order-buttons'
import { WorkersField } from '#/domains/orders/crew/workers-field'
import { NoteGroup, serviceRemindNote } from '#/domains/orders/note-page'
import { AmountTile, PaymentRemarkTile, saleExtraDataRows } from '#/domains/orders/order-tiles'
import { PaymentRows } from '#/domains/orders/payment-rows'
import { ServiceTimeTile } from '#/domains/orders/service-time'
import { settlePayment } from '#/domains/orders/settle-payment'
import type { Customer } from '#/models/api/customer/for-order-content'
import type { Visit } from '#/models/crew'
import { fullAddress } from '#/models/location-info'
import { ExtraDataButtons, ExtraDataRows } from '#/widgets/form/extra-data'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { DoubleInputTile, StringInputTile } from '#/widgets/form/input-tile'
import { LocationTile } from '#/widgets/form/location-tile'
import { checkForm } from '#/widgets/form/save-form'
import { TextTile } from '#/widgets/form/text-tile'
import type { Form } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import {
  isPackage,
  isSingle,
  type OrderValues,
  orderChecks,
  orderRequest,
  type Values,
} from './order-values'
import { SearchButton } from './search-customer'
import { SubJobsViewer } from './sub-jobs-viewer'
import { useOrderForm } from './use-order-form'

const title = '代客下单'

/** Takes an order while the customer is on the phone. */
export function CreateSaleOrderPage({ args, close }: RouteProps<'/orders/new'>) {
  const { form, extras, isEdited, chooseCustomer, chooseAddress, chooseJob, repeatLastOrder } =
    useOrderForm(args)
  const { rows } = form
  const { customer, job, serviceTime } = form.values

  return (
    <FormScreen
      form={form}
      title={title}
      header={
        <>
          <AppBar plain centerTitle title={title} />
          {customer && (
            <CustomerInfo
              customer={customer}
              onRepeat={() => repeatLastOrder(customer)}
              onChangeAddress={() => chooseAddress(customer)}
            />
          )}
        </>
      }
      buttonText="确 定"
      disabled={!isEdited}
      checks={orderChecks}
      savingText="正在保存"
      {...payAndSave()}
      savedText="保存成功"
      onSaved={() => close(true)}
    >
      <FormGroup>
        <StringInputTile
          label="联系电话"
          required
          hintText="请输入联系电话"
          keyboardType="numeric"
          suffixIcon={<SearchButton onPressed={chooseCustomer} />}
          controller={rows.contactMobile}
        />
        <StringInputTile
          label="联系人"
          required
          hintText="请输入联系人姓名"
          controller={rows.contactName}
        />
        <LocationTile
          label="服务地址"
          required
          alwaysEditable
          hintText="请选择服务地址"
          controller={rows.location}
        />
      </FormGroup>
      <FormGroup>
        <TextTile
          label="服务项目"
          required
          hintText={<span className="text-hint">请选择服务项目</span>}
          controller={rows.job}
          onBodyPressed={chooseJob}
        />
        {isSingle(job) && (
          <>
            <DoubleInputTile
              label="数量"
              required
              hintText="请输入购买数量"
              suffixIcon={<span className="text-accent text-sm">{job?.unit?.name}</span>}
              controller={rows.quantity}
            />
            <ServiceTimeTile
              label="服务时间"
              hintText="请选择服务时间"
              controller={rows.serviceTime}
              // The crew was picked for being free at the time before.
              onValueChanged={time => !equals(time, serviceTime) && rows.crew.clear()}
            />
          </>
        )}
        {isPackage(job) && <SubJobsViewer controller={rows.subJobs} />}
        <AmountTile
          label="购买金额(元)"
          required
          hintText="请输入购买金额"
          controller={rows.orderAmount}
        />
        <PaymentRows balance={customer?.balance} rows={rows} />
      </FormGroup>
      {extras.shown.includes('支付备注') && (
        <FormGroup title="支付备注">
          <PaymentRemarkTile
            hintText="例：老客户优惠(客户和商家可见，服务人员不可见)"
            controller={rows.paymentRemark}
          />
        </FormGroup>
      )}
      {isSingle(job) && (
        <FormGroup>
          <WorkersField controller={rows.crew} visit={() => visitOf(form)} />
        </FormGroup>
      )}
      <NoteGroup {...serviceRemindNote} controller={rows.serviceRemind} />
      <ExtraDataRows extras={extras} rows={saleExtraDataRows(rows)} />
      <ExtraDataButtons extras={extras} />
    </FormScreen>
  )
}

/** An order is saved also where the money is to come later, but not where the question is left. */
function payAndSave() {
  let paid: boolean | undefined
  return {
    async beforeSave(values: Values) {
      paid = await settlePayment(values, values.customer?.balance)
      return paid !== undefined
    },
    save: (values: Values) => orderApi.createSaleOrder({ ...orderRequest(values), paid }),
  }
}

function visitOf(form: Form<OrderValues>): Visit | undefined {
  const { serviceTime, job, contactName, location } = form.read()
  const isComplete = checkForm(form, {
    contactName: orderChecks.contactName,
    location: checkLocation,
    serviceTime: '请选择服务时间',
  })
  if (!isComplete || !serviceTime) return undefined
  return { serviceTime, jobName: job?.name, contactName, address: fullAddress(location) }
}

interface CustomerInfoProps {
  customer: Customer
  onRepeat: () => void
  onChangeAddress: () => void
}

function CustomerInfo({ customer, onRepeat, onChangeAddress }: CustomerInfoProps) {
  return (
    <div className="flex shrink-0 items-center gap-1.25 border-line border-b bg-card px-3 pt-2.5">
      <span className="shrink-0 self-start text-hint">当前客户：</span>
      <div className="min-w-0 flex-1">
        <p className="font-medium">
          {customer.name} {customer.mobile}
        </p>
        <button
          type="button"
          className="relative min-h-9 text-accent underline underline-offset-2 after:absolute after:inset-x-0 after:-inset-y-1 active:opacity-60"
          onClick={onRepeat}
        >
          使用最近订单下单
        </button>
      </div>
      <BorderButton className="mb-2.5" onPressed={onChangeAddress}>
        更换地址
      </BorderButton>
    </div>
  )
}
