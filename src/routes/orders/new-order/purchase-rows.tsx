import { equals } from '#/base/equals'
import { AmountTile } from '#/domains/finances/amount-tile'
import type { Visit } from '#/models/orders/crew'
import { fullAddress } from '#/models/places/location-info'
import { checkLocation } from '#/routes/orders/addresses/address-editor'
import { NoteGroup, serviceRemindNote } from '#/routes/orders/components/note-page'
import { ServiceTimeTile } from '#/routes/orders/components/service-time'
import { WorkersField } from '#/routes/orders/crew/workers-field'
import { PaymentRemarkTile, PaymentRows } from '#/routes/orders/payments/payment-rows'
import { saleExtraDataRows } from '#/routes/orders/sale-orders/sale-extra-data'
import { type ExtraData, ExtraDataButtons, ExtraDataRows } from '#/widgets/form/extra-data'
import { FormGroup } from '#/widgets/form/form-group'
import { DoubleInputTile } from '#/widgets/form/inputs/input-tile'
import { checkForm } from '#/widgets/form/save-form'
import { TextTile } from '#/widgets/form/text-tile'
import type { Form } from '#/widgets/form/use-form'
import { isPackage, isSingle, type OrderValues, orderChecks } from './order-values'
import { SubJobsViewer } from './sub-jobs-viewer'
import type { ExtraLabel } from './use-order-form'

interface PurchaseRowsProps {
  form: Form<OrderValues>
  extras: ExtraData<ExtraLabel>
  onChooseJob: () => void
}

/** What is bought, how it is paid, and who is sent. The kind of job decides which rows there are. */
export function PurchaseRows({ form, extras, onChooseJob }: PurchaseRowsProps) {
  const { rows } = form
  const { customer, job, serviceTime } = form.values
  return (
    <>
      <FormGroup>
        <TextTile
          label="服务项目"
          hintText={<span className="text-hint">请选择服务项目</span>}
          controller={rows.job}
          onBodyPressed={onChooseJob}
        />
        {isSingle(job) && (
          <>
            <DoubleInputTile
              label="数量"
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
        <AmountTile label="购买金额(元)" hintText="请输入购买金额" controller={rows.orderAmount} />
        <PaymentRows customerId={customer?.unicode} customer={customer} rows={rows} />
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
    </>
  )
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
