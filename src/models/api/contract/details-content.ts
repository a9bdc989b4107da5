import {
  flag,
  integer,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { cents, coded, day, seconds } from '#/base/records/record-kinds'
import { AuntieRoom } from '#/models/aunties/auntie-room'
import { RecordListItem } from '#/models/money/money-record'
import { listedAuntie, listedContract } from './contract-list-content'

export const DetailsRequestContent = record({
  unicode: required(text),
  showFinanceRecords: named('showfinance', flag),
  showEcontracts: named('showecontract', flag),
})

/** All that came from the customer or an auntie, and went to them. Unlike the fees, in cents. */
const totals = {
  receiptedAmount: named('incomemoney', cents),
  paidAmount: named('paymoney', cents),
}

const financeRecords = withDefault(list(RecordListItem), [])

const ContractAuntieListItem = record({
  ...listedAuntie,
  ...totals,
  workDays: named('workdays', integer),
  financeRecords: named('auntiefinance', financeRecords),
})

const EcontractUser = record({
  /** Which party, and what it is called in the contract. */
  userParty: named('user_party', text),
  userTitle: named('user_title', text),
  name: text,
  /** None as long as it is not signed. */
  signTime: named('signtime', seconds),
})
export type EcontractUser = ValueOf<typeof EcontractUser>

/** A contract that is signed on the phone. */
const Econtract = record({
  unicode: required(text),
  name: text,
  creatorName: named('creatorname', text),
  createTime: named('createtime', seconds),
  users: withDefault(list(EcontractUser), []),
})
export type Econtract = ValueOf<typeof Econtract>

/** What is agreed on besides period and fees: it travels alike in both directions. */
export const contractTerms = {
  workDays: named('workdays', integer),
  /** The day of the month on which the salary is paid. */
  wageDay: named('wagespaytime', integer),
  /** When the customer's baby is expected. */
  customerDue: named('prechildbirth', day),
  earnestAmount: named('deposit', integer),
  remainingAmount: named('remain', integer),
  auntieRoom: named('livetype', coded(AuntieRoom)),
  customTerms: named('supplementary', text),
}

export const DetailsResponseContent = record({
  ...listedContract,
  ...contractTerms,
  ...totals,
  customerMobile: named('customermobile', text),
  /** When the service began, or went on after a pause. */
  lastStartTime: named('starttime', seconds),
  financeRecords: named('customerfinance', financeRecords),
  econtracts: withDefault(list(Econtract), []),
  /** Who serves now comes first. */
  aunties: named('auntielist', withDefault(list(ContractAuntieListItem), [])),
})
export type DetailsResponseContent = ValueOf<typeof DetailsResponseContent>
