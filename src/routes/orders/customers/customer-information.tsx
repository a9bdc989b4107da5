import { format } from '#/base/dates/dates'
import { isWhiteSpaceOrNull } from '#/base/texts'
import type { OrderCustomerDetails } from '#/models/api/customer/for-order-content'
import { Card, CardStack } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import { figureText } from './figure'

export function CustomerInformation({ customer }: { customer: OrderCustomerDetails }) {
  return (
    <div className="relative overflow-y-auto overscroll-y-contain">
      <CardStack>
        <Card>
          <Row label="创建时间" value={format(customer.createTime)} />
          <Row label="客户编号" value={customer.customerCode} />
          <Row label="归属门店" value={customer.storeName} />
        </Card>
        <Card title="消费情况">
          <Row label="最近消费" value={format(customer.lastBuyTime)} />
          <Row label="累计消费总额" value={`${figureText(customer.totalSum)}元`} />
          <Row label="消费次数" value={figureText(customer.totalTimes)} />
        </Card>
        {!isWhiteSpaceOrNull(customer.remark) && (
          <Card className="whitespace-pre-line text-danger">{customer.remark}</Card>
        )}
      </CardStack>
    </div>
  )
}

function Row({ label, value }: { label: string; value?: string }) {
  return (
    <ValueRow label={label} align="end" placeholder="--">
      {value}
    </ValueRow>
  )
}
