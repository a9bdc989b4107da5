import { useState } from 'react'
import { translucent } from '#/base/colors'
import { formatCnYMD } from '#/base/dates/dates'
import { withAside } from '#/base/texts'
import { push, pushPopup } from '#/common/navigation/navigator'
import { contractList, type ListedContract } from '#/domains/contracts/contract-list'
import { ContractStamp, contractStatusColor } from '#/domains/contracts/contract-status'
import { TimeText } from '#/widgets/controls/time-text'
import { FloatingButton } from '#/widgets/frame/floating-button'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { ContractAuntiePopup, type ContractAuntieProps } from './contract-auntie-popup'
import type { CustomerProps } from './customer-props'

/** The customer's contracts, each with all the aunties who have served on it. */
export function ContractsTab({ customer }: CustomerProps) {
  const [list] = useState(() => contractList({ customerUnicode: customer.unicode }))
  return (
    <>
      <PagedListView list={list} gap={8}>
        {contract => <ContractEntry contract={contract} />}
      </PagedListView>
      <FloatingButton onPressed={() => push('/contracts/new', { customer })}>
        添加
        <br />
        合同
      </FloatingButton>
    </>
  )
}

const row = 'flex w-full gap-1 p-3 text-left active:bg-hint/10'

function ContractEntry({ contract }: { contract: ListedContract }) {
  const { unicode, code, job, status, customerName, customerServiceFee = 0 } = contract
  return (
    <article
      className="divide-y divide-line overflow-clip rounded-card border bg-card"
      style={{ borderColor: translucent(contractStatusColor(status), '50%') }}
    >
      <button type="button" className={row} onClick={() => push('/contracts/details', { unicode })}>
        <span className="flex min-w-0 flex-1 flex-col gap-1">
          <span className="break-keep text-hint text-xs">
            合同编号: {withAside(`${code} `, job.name)}
          </span>
          <span>
            <span className="font-medium text-base">客户: {customerName}</span>
            <span className="inline-block">(客户服务费: {customerServiceFee}元)</span>
          </span>
          <span>备注: {contract.remark || '暂无'}</span>
          <span className="text-hint text-xs">
            录入时间: <TimeText time={contract.createTime} />
          </span>
        </span>
        <ContractStamp status={status} />
      </button>
      {contract.aunties.map((auntie, index) => (
        <AuntieRow key={auntie.id} contract={contract} auntie={auntie} number={index + 1} />
      ))}
    </article>
  )
}

function AuntieRow({ contract, auntie, number }: ContractAuntieProps & { number: number }) {
  const { name, salary = 0, beginTime, endTime, payableSalary = 0, paidSalary = 0 } = auntie
  const serviceFee = auntie.serviceFee ?? contract.auntieServiceFee ?? 0
  return (
    <button
      type="button"
      className={`${row} items-center`}
      onClick={() => pushPopup(<ContractAuntiePopup contract={contract} auntie={auntie} />)}
    >
      <span className="flex min-w-0 flex-1 flex-col gap-1 text-xs">
        <span className="text-accent">
          <span className="text-base underline underline-offset-4">
            阿姨{number}: {name}
          </span>{' '}
          <span className="inline-block">
            (工资: {salary}元/月, 阿姨服务费: {serviceFee}元)
          </span>
        </span>
        <span className="break-keep">
          上下户日期: {formatCnYMD(beginTime)}-{formatCnYMD(endTime) ?? '长期'}
        </span>
        <span className="whitespace-pre-wrap">{`应发工资: ${payableSalary}元  实发工资: ${paidSalary}元`}</span>
      </span>
      <RowArrow />
    </button>
  )
}
