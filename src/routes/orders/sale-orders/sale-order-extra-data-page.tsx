import { orderApi } from '#/api/order-api'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { useForm } from '#/widgets/form/use-form'
import type { SaleExtraData } from './sale-extra-data'
import { saleExtraDataChecks, saleExtraDataRequest, saleExtraDataRows } from './sale-extra-data'

interface ExtraDataProps {
  orderId: string
}

/** Starts empty, and changes only what is entered. */
export function SaleOrderExtraDataPage({ orderId }: ExtraDataProps) {
  const form = useForm<SaleExtraData>()
  const rows = saleExtraDataRows(form.rows)
  return (
    <FormScreen
      form={form}
      title="编辑附加信息"
      buttonText="确 定"
      disabled={!form.isChanged}
      checks={saleExtraDataChecks}
      savingText="正在保存"
      save={values => orderApi.updateSaleOrder({ orderId, ...saleExtraDataRequest(values) })}
      savedText="保存成功"
    >
      <FormGroup>
        {rows.销售归属}
        {rows.销售提成}
        {rows.渠道编号}
        {rows.订单来源}
      </FormGroup>
    </FormScreen>
  )
}
