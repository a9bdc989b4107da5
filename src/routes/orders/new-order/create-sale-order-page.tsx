import { useDeferredValue } from 'react'
import { orderApi } from '#/api/order-api'
import type { RouteProps } from '#/common/navigation/route-types'
import { useCustomerPhone } from '#/domains/people/call-masked-phone'
import { LocationTile } from '#/domains/places/location-tile'
import type { OrderCustomer } from '#/models/api/customer/for-order-content'
import { BorderButton } from '#/routes/orders/components/order-buttons'
import { settlePayment } from '#/routes/orders/payments/settle-payment'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { AppBar } from '#/widgets/frame/app-bar'
import { orderChecks, orderRequest } from './order-values'
import { PurchaseRows } from './purchase-rows'
import { SearchButton } from './search-customer'
import { useOrderForm } from './use-order-form'

const title = '代客下单'

/** Takes an order while the customer is on the phone. */
export function CreateSaleOrderPage({ args }: RouteProps<'/orders/new'>) {
  const { form, extras, isEdited, chooseCustomer, chooseAddress, chooseJob, repeatLastOrder } =
    useOrderForm(args)
  const { rows } = form
  const { customer } = form.values
  // The page starts to slide in with the tap; the rows below the contact follow a frame later.
  const hasRows = useDeferredValue(true, false)

  return (
    <FormScreen
      form={form}
      title={title}
      header={
        <>
          <AppBar centerTitle title={title} />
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
      // An order is saved also where the money is to come later, but not where the question is left.
      beforeSave={values =>
        orderApi.createSaleOrder.maySend(orderRequest(values), async () => {
          const paid = await settlePayment(values, values.customer?.unicode)
          form.set({ paid })
          return paid !== undefined
        })
      }
      savingText="正在保存"
      save={values => orderApi.createSaleOrder(orderRequest(values))}
      savedText="保存成功"
    >
      <FormGroup>
        <StringInputTile
          label="联系电话"
          hintText="请输入联系电话"
          keyboardType="numeric"
          suffixIcon={<SearchButton onPressed={chooseCustomer} />}
          controller={rows.contactMobile}
        />
        <StringInputTile label="联系人" hintText="请输入联系人姓名" controller={rows.contactName} />
        <LocationTile
          label="服务地址"
          alwaysEditable
          hintText="请选择服务地址"
          controller={rows.location}
        />
      </FormGroup>
      {hasRows && <PurchaseRows form={form} extras={extras} onChooseJob={chooseJob} />}
    </FormScreen>
  )
}

interface CustomerInfoProps {
  customer: OrderCustomer
  onRepeat: () => void
  onChangeAddress: () => void
}

function CustomerInfo({ customer, onRepeat, onChangeAddress }: CustomerInfoProps) {
  const phone = useCustomerPhone(customer)
  return (
    <div className="flex shrink-0 items-center gap-1.25 border-line border-b bg-card px-3 pt-2.5">
      <span className="shrink-0 self-start text-hint">当前客户：</span>
      <div className="min-w-0 flex-1">
        <p className="font-medium">
          {customer.name} {phone}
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
