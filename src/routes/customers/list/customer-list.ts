import { customerApi } from '#/api/customer-api'
import { PagedList } from '#/common/loading/paged-list'
import { customersPage } from '#/domains/customers/query-customers'
import type { QuerySummary } from '#/models/api/customer/query-content'
import type { Staff } from '#/models/company/staff'
import type { Customer } from '#/models/customers/customer'
import type { CustomerTag } from '#/models/customers/customer-tag'
import type { Job } from '#/models/orders/job'
import { codesOf } from '#/models/values/codes'
import { CustomerStatus } from '#/models/values/statuses'

export interface CustomerQuery {
  readonly keyword: string
  readonly sortType: 'createtime' | 'updatetime'
  readonly status: CustomerStatus
  readonly job?: Job
  readonly tags: readonly CustomerTag[]
  readonly staff?: Staff
}

export type StatusCounts = ReadonlyMap<CustomerStatus, number>

/** `onCounted` hears how many customers the search and the filters leave in each status. */
export function customerList(onCounted: (counts: StatusCounts) => void) {
  return new PagedList<Customer, CustomerQuery>({
    async load({ query, ...paging }, show) {
      const { keyword, sortType, status, job, tags, staff } = query
      const answer = await customerApi.query({
        ...paging,
        sortType,
        keyword: keyword || undefined,
        jobCodes: job?.code ? [job.code] : [],
        adminUnicode: staff?.unicode,
        customerStatus: status,
        tagCodes: codesOf(tags),
      })
      onCounted(countsOf(answer.statusCounts))
      return customersPage(answer, show)
    },
    keyOf: ({ unicode }) => unicode,
    on: ['customers'],
    query: { keyword: '', sortType: 'updatetime', status: CustomerStatus.awaiting, tags: [] },
  })
}

/** Statuses that the app does not know all read as the first one, and add up there. */
function countsOf(summaries: readonly QuerySummary[] = []) {
  const counts = new Map<CustomerStatus, number>()
  for (const { status, count = 0 } of summaries)
    counts.set(status, (counts.get(status) ?? 0) + count)
  return counts
}
