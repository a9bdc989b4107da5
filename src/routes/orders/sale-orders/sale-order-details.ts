import { orderApi } from '#/api/order-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import { financeUtils } from '#/common/reference/finance-utils'
import { staffUtils } from '#/common/reference/staff-utils'
import { withLists } from '#/common/reference/with-lists'
import type { SaleOrderDetailsResponseContent } from '#/models/api/order/sale-order-content'
import type { Staff } from '#/models/company/staff'
import type { CustomerReference } from '#/models/customers/customer-reference'
import type { Account } from '#/models/money/account'
import type { Job } from '#/models/orders/job'
import { withCode } from '#/models/values/codes'
import type { JobUnit } from '#/models/values/reference-values'
import { balanceCode } from '#/routes/orders/payments/settle-payment'

export interface SaleOrderDetails extends SaleOrderDetailsResponseContent {
  readonly id: string
  readonly job: Job
  readonly unit?: JobUnit
  /** Of one who is not among the staff, the order may know no more than the name. */
  readonly saleStaff?: Partial<Staff>
  readonly reference?: CustomerReference
  /** Without a code where it is the customer's balance. */
  readonly account?: Account
  /** The parts of a package. */
  readonly jobs: readonly SaleOrderDetailsJob[]
}

interface SaleOrderDetailsJob {
  readonly job: Job
  readonly quantity: number
  readonly usedQuantity: number
}

/** An order with what was bought: all that a booking needs, so no other list can hold that up. */
export async function loadPurchase(id: string): Promise<SaleOrderDetails> {
  const order = await orderApi.saleOrderDetails({ orderId: id })
  return purchaseOf(id, order, await basicsUtils.jobUnits())
}

export async function loadSaleOrderDetails(
  id: string,
  show?: (draft: SaleOrderDetails) => void,
): Promise<SaleOrderDetails> {
  const order = await orderApi.saleOrderDetails({ orderId: id })
  const { saleStaffCode, saleStaffName, referenceCode, referenceName, accountCode } = order
  const isBalance = accountCode === balanceCode
  return withLists(
    {
      units: basicsUtils.jobUnits,
      references: basicsUtils.customerReferences,
      staffs: staffUtils.all,
      accounts: async () => (accountCode && !isBalance ? financeUtils.accounts() : []),
    },
    ({ units, references = [], staffs = [], accounts }) => ({
      ...purchaseOf(id, order, units),
      // The order still knows the names of what the company's lists no longer have.
      saleStaff:
        staffs.find(({ unicode }) => unicode === saleStaffCode) ??
        (saleStaffName ? { unicode: saleStaffCode, name: saleStaffName } : undefined),
      reference:
        withCode(references, referenceCode) ??
        (referenceName ? { code: referenceCode, name: referenceName } : undefined),
      account: isBalance ? { name: '余额' } : withCode(accounts, accountCode || undefined),
    }),
    show,
  )
}

const purchaseOf = (id: string, order: SaleOrderDetailsResponseContent, units?: JobUnit[]) => ({
  ...order,
  id,
  job: jobOf(order),
  unit: withCode(units, order.unitId),
  jobs: order.subJobs.map(({ quantity = 0, usedQuantity = 0, ...part }) => ({
    job: { ...jobOf(part), unit: withCode(units, part.unitId) },
    quantity,
    usedQuantity,
  })),
})

function jobOf({ jobCode, jobName }: { jobCode?: string; jobName?: string }): Job {
  return { code: jobCode, name: jobName ?? jobCode ?? '--' }
}
