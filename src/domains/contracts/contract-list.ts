import { contractApi } from '#/api/contract-api'
import { PagedList } from '#/common/loading/paged-list'
import { jobUtils } from '#/common/reference/job-utils'
import { pagesWithLists } from '#/common/reference/with-lists'
import type { CustomerContractListItem } from '#/models/api/contract/contract-list-content'
import type { Job } from '#/models/orders/job'
import { withCode } from '#/models/values/codes'

export interface ListedContract extends CustomerContractListItem {
  job: Job
}

export interface ContractQuery {
  customerUnicode?: string
  keywords?: string
  job?: Job
  sortType?: 'expiretime' | 'createtime'
}

const withJobs = pagesWithLists(
  { jobs: jobUtils.periodJobs },
  (contract: CustomerContractListItem, { jobs }) => ({ ...contract, job: jobOf(contract, jobs) }),
)

export function contractList(query: ContractQuery) {
  return new PagedList<ListedContract, ContractQuery>({
    async load({ page, limit, query: { job, ...query } }, show) {
      const jobCodes = job?.code ? [job.code] : []
      const answer = await contractApi.customerContracts({ page, limit, ...query, jobCodes })
      return withJobs(answer, show)
    },
    keyOf: ({ unicode }) => unicode,
    query,
    on: ['contracts'],
  })
}

/** A contract keeps its job when the company no longer offers that. */
export function jobOf(
  contract: { jobCode?: string; jobName?: string },
  jobs: readonly Job[] = [],
): Job {
  const { jobCode: code, jobName } = contract
  return withCode(jobs, code) ?? { code, name: jobName || code }
}
