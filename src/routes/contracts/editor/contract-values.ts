import { contractApi } from '#/api/contract-api'
import { dateRange } from '#/base/dates/date-range'
import { jobUtils } from '#/common/reference/job-utils'
import { jobOf } from '#/domains/contracts/contract-list'
import type { SaveContractRequestContent } from '#/models/api/contract/save-contract-content'
import type { AuntieRoom } from '#/models/aunties/auntie-room'
import type { Job } from '#/models/orders/job'
import type { AuntieValues } from './auntie-rows'

export interface ContractValues extends AuntieValues {
  customerMobile: string
  customerName: string
  job: Job
  customerServiceFee: number
  earnestAmount: number
  remainingAmount: number
  auntieRoom: AuntieRoom
  customerDue: Date
  wageDay: number
  customTerms: string
  remark: string
}

/** What the form starts with. A new contract has no more than its customer. */
export interface ContractDraft {
  unicode?: string
  code?: string
  createTime?: Date
  customerUnicode?: string
  values: Partial<ContractValues>
}

export async function loadDraft(unicode: string): Promise<ContractDraft> {
  const contract = await contractApi.details({
    unicode,
    showFinanceRecords: false,
    showEcontracts: false,
  })
  const { code, createTime, customerUnicode, beginTime, endTime } = contract
  const [auntie] = contract.aunties
  const values: Partial<ContractValues> = {
    customerMobile: contract.customerMobile,
    customerName: contract.customerName,
    job: jobOf(contract, await jobUtils.periodJobs()),
    period: beginTime && dateRange(beginTime, endTime),
    auntie: auntie?.unicode ? { unicode: auntie.unicode, name: auntie.name } : undefined,
    customerServiceFee: contract.customerServiceFee,
    auntieSalary: auntie?.salary,
    workDays: contract.workDays,
    auntieServiceFee: auntie?.serviceFee,
    earnestAmount: contract.earnestAmount,
    remainingAmount: contract.remainingAmount,
    auntieRoom: contract.auntieRoom,
    customerDue: contract.customerDue,
    wageDay: contract.wageDay,
    customTerms: contract.customTerms,
    remark: contract.remark,
  }
  return { unicode, code, createTime, customerUnicode, values }
}

export function requestOf(
  { unicode, customerUnicode }: ContractDraft,
  { customerMobile, job, period, auntie, ...values }: Partial<ContractValues>,
): SaveContractRequestContent {
  return {
    ...values,
    unicode,
    customerUnicode,
    // What was loaded may have stars in it.
    customerMobile: unicode ? undefined : customerMobile,
    jobCode: job?.code,
    beginTime: period?.start,
    endTime: period?.end,
    auntieUnicode: auntie?.unicode,
  }
}
