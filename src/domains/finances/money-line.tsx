import type { ReactNode } from 'react'
import { format } from '#/base/dates/dates'
import { toStringAsGood } from '#/base/numbers'
import { joined } from '#/base/texts'
import type { MoneyRecord } from '#/models/money/money-record'
import { PayType, type TargetType } from '#/models/money/subject'
import { accountText, commentText, moneySentence, movementText } from './money-sentence'

/** A row of the store's or the wallet's ledger: who booked what, and what the account then held. */
export function LedgerLine({ record }: { record: MoneyRecord }) {
  const { time, trueName, balance } = record
  return (
    <MoneyLine
      record={record}
      above={format(time)}
      underAmount={
        balance !== undefined && (
          <span className="text-hint text-xs">账户结余：{toStringAsGood(balance, 2)}</span>
        )
      }
    >
      {trueName}
      {moneySentence(record)}
    </MoneyLine>
  )
}

/** A row among the receipts and payments of one auntie. */
export function AuntieMoneyLine({ record }: { record: MoneyRecord }) {
  return (
    <MoneyLine record={record} below={timeAndStaff(record)}>
      {moneySentence(record)}
    </MoneyLine>
  )
}

interface ContractMoneyLineProps {
  record: MoneyRecord
  /** A contract lists its records by party, and they do not name it. */
  targetType: TargetType
}

/** A row among the receipts and payments of a contract. */
export function ContractMoneyLine({ record, targetType }: ContractMoneyLineProps) {
  return (
    <MoneyLine
      record={record}
      above={timeAndStaff(record)}
      underAmount={<span className="max-w-22 text-right">{accountText(record)}</span>}
    >
      <span className="text-base">{movementText({ ...record, targetType })}</span>
      {record.comment && <span className="mt-1 block text-hint">{commentText(record)}</span>}
    </MoneyLine>
  )
}

const timeAndStaff = ({ time, trueName }: MoneyRecord) => joined('   ', format(time), trueName)

interface MoneyLineProps {
  record: MoneyRecord
  above?: string
  below?: string
  underAmount?: ReactNode
  children: ReactNode
}

function MoneyLine({ record, above, below, underAmount, children }: MoneyLineProps) {
  const small = 'whitespace-pre-wrap text-hint text-xs'
  return (
    <article className="flex flex-col gap-1 bg-card p-3">
      {above && <p className={small}>{above}</p>}
      <div className="flex items-baseline gap-3">
        <p className="min-w-0 flex-1 break-words leading-relaxed">{children}</p>
        <p className="flex shrink-0 flex-col items-end gap-0.5 tabular-nums">
          <SignedAmount record={record} />
          {underAmount}
        </p>
      </div>
      {below && <p className={small}>{below}</p>}
    </article>
  )
}

function SignedAmount({ record: { payType, amount } }: { record: MoneyRecord }) {
  if (!payType || amount === undefined) return null
  const isPayment = payType === PayType.payment
  return (
    <span className={`font-semibold text-base ${isPayment ? 'text-danger' : 'text-success'}`}>
      {isPayment ? '-' : '+'}
      {toStringAsGood(amount, 2)}
    </span>
  )
}
