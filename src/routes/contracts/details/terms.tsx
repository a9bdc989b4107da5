import type { ReactNode } from 'react'
import { formatCnYMD } from '#/base/dates/dates'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { Card } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import CaretRight from '~icons/ph/caret-right'
import type { Contract } from './load-contract'

const aboveZero = (fee = 0) => (fee > 0 ? fee : undefined)

/** What the customer gets to see of a contract, and the remark that stays in the house. */
export function Terms({ contract, onEdit }: { contract: Contract; onEdit: () => void }) {
  const [auntie] = contract.aunties
  const terms = {
    合同服务期限: (
      <>
        {formatCnYMD(contract.beginTime)}-
        <span className="inline-block">{formatCnYMD(contract.endTime) ?? '长期'}</span>
      </>
    ),
    '客户服务费(元)': aboveZero(contract.customerServiceFee),
    '阿姨服务费(元)': aboveZero(contract.auntieServiceFee),
    '阿姨工资(元/月)': auntie?.salary,
    月工作天数: contract.workDays ?? auntie?.workDays,
    '约定定金(元)': contract.earnestAmount,
    '约定尾款(元)': contract.remainingAmount,
    住宿: contract.auntieRoom?.name,
    工资发放日: contract.wageDay,
    预产期: formatCnYMD(contract.customerDue),
    补充条款: contract.customTerms || undefined,
  }

  return (
    <Card>
      <div className="flex items-center justify-between">
        <h2 className="font-medium text-base">合同展示内容</h2>
        <PrimaryButton size="small" buttonType="outline" onPressed={onEdit}>
          修改合同
          <CaretRight className="-mr-1 size-3.5" />
        </PrimaryButton>
      </div>
      <TermList
        caption="以下内容将在电子或纸质合同中体现"
        terms={Object.entries(terms).filter(([, value]) => value !== undefined)}
      />
      <TermList caption="以下内容仅内部可以查看" terms={[['备注', contract.remark]]} />
    </Card>
  )
}

interface TermListProps {
  caption: string
  terms: [label: string, value: ReactNode][]
}

function TermList({ caption, terms }: TermListProps) {
  return (
    <div className="mt-2 flex flex-col gap-2">
      <p className="mt-1 rounded bg-page px-2 py-1.5 text-hint text-xs">{caption}</p>
      {terms.map(([label, value]) => (
        <ValueRow key={label} label={label} align="end">
          {value}
        </ValueRow>
      ))}
    </div>
  )
}
