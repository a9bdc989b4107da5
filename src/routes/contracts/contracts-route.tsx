import { Fragment, useRef, useState } from 'react'
import { formatYMD } from '#/base/dates/dates'
import { useNotifier } from '#/base/state/use-notifier'
import { withAside } from '#/base/texts'
import { useOnOpen } from '#/base/use-on-open'
import { preload, push } from '#/common/navigation/navigator'
import { jobUtils } from '#/common/reference/job-utils'
import { authorized } from '#/common/session/failures'
import {
  type ContractQuery,
  contractList,
  type ListedContract,
} from '#/domains/contracts/contract-list'
import { ContractStatusBadge } from '#/domains/contracts/contract-status'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { QuickPicker } from '#/widgets/lists/quick-picker'

/** "全部类型" can be chosen even when the jobs cannot be loaded. */
const jobChoices = () => authorized(jobUtils.periodJobs()).catch(() => [])

const sortings = [
  ['expiretime', '快到期'],
  ['createtime', '刚签约'],
] as const

/** All contracts of the company. */
export function ContractsRoute() {
  const [list] = useState(() => contractList({ keywords: '', sortType: 'expiretime' }))
  const { job, sortType } = useNotifier(list, ({ query }) => query)
  const typed = useRef('')
  useOnOpen(() => preload('/contracts/details'))

  const refresh = (changed?: ContractQuery) =>
    list.refresh({ ...list.query, keywords: typed.current, ...changed })

  return (
    <Screen header={<AppBar centerTitle title="合同管理" />}>
      <SearchBar
        hasButton
        hintText="请输入客户姓名"
        onChanged={text => {
          typed.current = text
        }}
        onSubmitted={keywords => refresh({ keywords })}
      />
      <div className="flex shrink-0 items-center border-line border-b bg-card">
        <QuickPicker
          title="全部类型"
          choices={jobChoices}
          chosen={job && [job]}
          onChosen={([job]) => refresh({ job })}
        />
        <span className="h-5 w-px bg-line" />
        <div className="flex flex-1 items-center">
          {sortings.map(([key, name], index) => (
            <Fragment key={key}>
              {index > 0 && <span className="text-hint">/</span>}
              <button
                type="button"
                aria-pressed={key === sortType}
                className="min-h-11 flex-1 active:opacity-60 aria-pressed:font-medium aria-pressed:text-accent"
                onClick={() => key !== sortType && refresh({ sortType: key })}
              >
                {name}
              </button>
            </Fragment>
          ))}
        </div>
      </div>
      <PagedListView list={list} gap={8} onRefresh={() => refresh()}>
        {contract => <ContractRow contract={contract} />}
      </PagedListView>
    </Screen>
  )
}

function ContractRow({ contract }: { contract: ListedContract }) {
  const { unicode, customerName, job, beginTime, endTime, staffName } = contract
  const [auntie] = contract.aunties
  const facts = [
    amountText('客户服务费', contract.customerServiceFee),
    auntie && `阿姨：${auntie.name ?? ''}`,
    amountText('工资', auntie?.salary),
    amountText('阿姨服务费', auntie?.serviceFee),
  ].filter(fact => typeof fact === 'string')

  return (
    <Card
      className="flex flex-col gap-1.5"
      onPressed={() => push('/contracts/details', { unicode })}
    >
      <span className="flex w-full items-baseline gap-2">
        <span className="min-w-0 flex-1 font-medium text-base">
          客户：{withAside(customerName, job.name)}
        </span>
        <ContractStatusBadge status={contract.status} />
      </span>
      {facts.length > 0 && (
        <span>
          {facts.map((fact, index) => (
            <span key={fact} className="inline-block">
              {fact}
              {index < facts.length - 1 && '，'}
            </span>
          ))}
        </span>
      )}
      <span className="text-hint text-xs">
        合同期：{formatYMD(beginTime)}到{formatYMD(endTime)}
        {staffName && `(${staffName})`}
      </span>
    </Card>
  )
}

const amountText = (label: string, amount = 0) => amount > 0 && `${label}：${amount}`
