import { pushPage } from '#/common/navigation/navigator'
import { callCustomer, useCustomerPhone } from '#/domains/people/call-masked-phone'
import type { OrderCustomerDetails } from '#/models/api/customer/for-order-content'
import { AccentBand } from '#/routes/orders/components/accent-band'
import { BorderButton, CustomButton } from '#/routes/orders/components/order-buttons'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { Card, CardStack } from '#/widgets/frame/card'
import { BalanceRecordsPage } from './balance-records-page'
import { CustomerAvatar } from './customer-summary'
import { Figure } from './figure'
import { RechargePage } from './recharge-page'

interface HeaderProps {
  customer: OrderCustomerDetails
  onConsumeTimesTap: () => void
  onServedTimesTap: () => void
}

const figureButton = 'flex min-h-11 flex-1 items-end gap-2 text-left active:opacity-60'

export function CustomerDetailsHeader({
  customer,
  onConsumeTimesTap,
  onServedTimesTap,
}: HeaderProps) {
  const phone = useCustomerPhone(customer)
  const recharge = () => pushPage(<RechargePage customer={customer} />)
  return (
    <AccentBand>
      <CardStack>
        <Card className="flex flex-col gap-2 shadow-sm">
          <div className="flex items-center gap-2.5">
            <CustomerAvatar address={customer.avatar} className="size-15" />
            <div className="min-w-0 flex-1">
              <h2 className="font-semibold text-lg">
                <AutoSizeText>{customer.name ?? ''}</AutoSizeText>
              </h2>
              <div className="flex items-center justify-between gap-1">
                <span className="min-w-0 truncate">{phone}</span>
                <BorderButton className="w-25" onPressed={() => callCustomer(customer)}>
                  拨打电话
                </BorderButton>
              </div>
            </div>
          </div>
          <div className="flex items-center">
            <button
              type="button"
              className={figureButton}
              onClick={() =>
                pushPage(<BalanceRecordsPage customer={customer} account={customer} />)
              }
            >
              <Figure label="余额(元)" value={customer.balance} />
              <span className="text-accent">明细</span>
            </button>
            <CustomButton className="w-25" onPressed={recharge}>
              余额充值
            </CustomButton>
          </div>
          <div className="flex pr-25">
            <button type="button" className={figureButton} onClick={onConsumeTimesTap}>
              <Figure label="消费次数" value={customer.totalTimes} />
            </button>
            <button type="button" className={figureButton} onClick={onServedTimesTap}>
              <Figure label="服务次数" value={customer.servedTimes} />
            </button>
          </div>
        </Card>
      </CardStack>
    </AccentBand>
  )
}
