import { named, record, required, text, type ValueOf } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { valueClass } from '#/models/values/value-class'

export const CashOutKind = valueClass([
  [0, '支付宝', 'alipay'],
  [1, '银行卡', 'bankCard'],
])
export type CashOutKind = (typeof CashOutKind.values)[number]

const members = {
  /** Its holder. */
  owner: named('accountname', text),
  type: coded(CashOutKind),
  /** The name of the bank. */
  bank: named('banktype', text),
  /** The card number or the Alipay account. */
  number: named('bankaccount', text),
}

export const NewCashOutAccount = record(members)

/** Where the agency has its wallet paid out to. */
export const CashOutAccount = record({ code: named('accountcode', required(text)), ...members })
export type CashOutAccount = ValueOf<typeof CashOutAccount>

export const bankName = ({ type, bank = '' }: CashOutAccount) =>
  type === CashOutKind.alipay ? type.name : bank
