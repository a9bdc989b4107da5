import type { AuntieRoom } from './auntie-room'
import type { ContractStatus } from './statuses'
import type { PayType } from './subject'

/** What a customer, the company and an auntie agreed on. Amounts are in yuan. */
export interface Contract {
  readonly unicode?: string
  readonly code?: string
  readonly name?: string
  readonly status?: ContractStatus
  readonly customerUnicode?: string
  readonly customerName?: string
  /** Who serves now. */
  readonly auntieUnicode?: string
  readonly auntieName?: string
  readonly beginTime?: Date
  readonly endTime?: Date
  /** What the customer and the auntie pay to the company. */
  readonly customerServiceFee?: number
  readonly auntieServiceFee?: number
  readonly auntieSalary?: number
  readonly workDays?: number
  /** The day of the month on which the salary is paid. */
  readonly wageDay?: number
  /** Until when the customer pays. */
  readonly customerDue?: Date
  readonly earnestAmount?: number
  readonly remainingAmount?: number
  readonly auntieRoom?: AuntieRoom
  readonly customTerms?: string
  readonly remark?: string
  /** When the service began, or went on after a pause. */
  readonly lastStartTime?: Date
  readonly staffName?: string
  /** All that came from the customer, and went to them. */
  readonly receiptedAmount?: number
  readonly paidAmount?: number
  readonly createTime?: Date
  /** The customer's receipts and payments. */
  readonly financeRecords: readonly ContractFinanceRecord[]
  readonly econtracts: readonly Econtract[]
  /** Everyone who served. */
  readonly aunties: readonly ContractAuntie[]
}

export interface ContractAuntie {
  readonly id?: number
  readonly auntieUnicode?: string
  readonly name?: string
  readonly startTime?: Date
  readonly endTime?: Date
  readonly workDays?: number
  readonly wages?: number
  /** All that came from her, and went to her. */
  readonly incomeAmount?: number
  readonly payAmount?: number
  readonly financeRecords: readonly ContractFinanceRecord[]
}

export interface ContractFinanceRecord {
  readonly payType?: PayType
  readonly subjectCode?: string
  readonly subjectName?: string
  readonly accountCode?: string
  readonly accountName?: string
  readonly amount?: number
  readonly customerName?: string
  readonly auntieName?: string
  /** Who booked it. */
  readonly staffName?: string
  readonly remark?: string
  readonly createTime?: Date
}

/** A contract that is signed on the phone. */
export interface Econtract {
  readonly unicode?: string
  readonly name?: string
  readonly creatorName?: string
  readonly createTime?: Date
  readonly users: readonly EcontractUser[]
}

export interface EcontractUser {
  /** Which party, and what it is called in the contract. */
  readonly userParty?: string
  readonly userTitle?: string
  readonly name?: string
  /** None as long as it is not signed. */
  readonly signTime?: Date
}
