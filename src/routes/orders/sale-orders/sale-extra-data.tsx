import { staffUtils } from '#/common/reference/staff-utils'
import { CustomerReferenceTile } from '#/domains/customers/customer-reference-tile'
import { AmountTile } from '#/domains/finances/amount-tile'
import { notNegative } from '#/domains/finances/not-negative'
import type { Staff } from '#/models/company/staff'
import type { CustomerReference } from '#/models/customers/customer-reference'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import type { Form } from '#/widgets/form/use-form'

/** Whom a sale is credited to, and where it came from. */
export interface SaleExtraData {
  saleStaff: Partial<Staff>
  saleStaffFee: number
  channelCode: string
  reference: CustomerReference
}

export const saleExtraDataChecks = { saleStaffFee: notNegative('销售提成') }

/** By the names under which the order form offers them. */
export const saleExtraDataRows = (rows: Form<SaleExtraData>['rows']) => ({
  销售归属: (
    <ChoiceSingleTile
      label="销售归属"
      hintText="请选择业务归属销售"
      pickerType="keyedlist"
      namesOf="people"
      choices={staffUtils.all}
      controller={rows.saleStaff}
    />
  ),
  销售提成: (
    <AmountTile label="销售提成(元)" hintText="请输入销售提成" controller={rows.saleStaffFee} />
  ),
  渠道编号: (
    <StringInputTile label="渠道编号" hintText="请输入渠道编号" controller={rows.channelCode} />
  ),
  订单来源: (
    <CustomerReferenceTile label="订单来源" hintText="请选择订单来源" controller={rows.reference} />
  ),
})

/** An empty row is not sent. */
export const saleExtraDataRequest = (values: Partial<SaleExtraData>) => ({
  saleStaffCode: values.saleStaff?.unicode,
  saleStaffFee: values.saleStaffFee,
  channelCode: values.channelCode || undefined,
  referenceCode: values.reference?.code,
})
