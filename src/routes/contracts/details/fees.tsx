import type { ReactNode } from 'react'
import { rangeText } from '#/base/dates/date-range'
import { toStringAsGood } from '#/base/numbers'
import { ContractMoneyLine } from '#/domains/finances/money-line'
import { recordKey } from '#/domains/finances/money-records'
import { TargetType } from '#/models/money/subject'
import { Card } from '#/widgets/frame/card'
import type { Contract, ContractAuntie } from './load-contract'

/** The money of the customer, and then that of each auntie who has served. */
export function Fees({ contract }: { contract: Contract }) {
  return (
    <>
      <PartyCard party={contract} targetType={TargetType.customer}>
        <h2 className="font-medium text-base">客户: {contract.customerName}</h2>
      </PartyCard>
      {contract.aunties.map(auntie => (
        <PartyCard key={auntie.id} party={auntie} targetType={TargetType.auntie}>
          <AuntieHeading auntie={auntie} />
        </PartyCard>
      ))}
    </>
  )
}

function AuntieHeading({ auntie }: { auntie: ContractAuntie }) {
  const { name, salary = 0, workDays = 0, beginTime, endTime } = auntie
  return (
    <>
      <h2 className="flex flex-wrap items-baseline gap-x-1">
        <span className="font-medium text-base">阿姨: {name}</span>
        <span className="text-hint">
          (工资: {salary}元{workDays > 0 && `/${workDays}天`})
        </span>
      </h2>
      <p className="mt-1 break-keep text-hint text-xs">
        上下户时间: {rangeText({ start: beginTime, end: endTime })}
      </p>
    </>
  )
}

interface PartyCardProps {
  party: Contract | ContractAuntie
  targetType: TargetType
  /** Says who it is. */
  children: ReactNode
}

function PartyCard({ party, targetType, children }: PartyCardProps) {
  const { receiptedAmount = 0, paidAmount = 0, financeRecords } = party
  return (
    <Card isFlush className="divide-y divide-line">
      <div className="p-3">
        {children}
        <div className="mt-3 flex gap-2">
          <Figure label="向他/她收取" amount={receiptedAmount} className="text-success" />
          <Figure label="向他/她支出" amount={paidAmount} className="text-danger" />
          {targetType === TargetType.customer && (
            <Figure label="结余" amount={receiptedAmount - paidAmount} />
          )}
        </div>
      </div>
      {financeRecords.map((record, place) => (
        <ContractMoneyLine key={recordKey(record, place)} record={record} targetType={targetType} />
      ))}
    </Card>
  )
}

interface FigureProps {
  label: string
  amount: number
  className?: string
}

function Figure({ label, amount, className = '' }: FigureProps) {
  return (
    <figure className="flex-1 text-center">
      <p className={`font-semibold text-lg tabular-nums ${className}`}>
        {toStringAsGood(amount, 2)}
      </p>
      <figcaption className="text-hint text-xs">{label}</figcaption>
    </figure>
  )
}
