import { push } from '#/common/navigation/navigator'
import { ContractStatusBadge } from '#/domains/contracts/contract-status'
import { TimeText } from '#/widgets/controls/time-text'
import { TextTile } from '#/widgets/form/text-tile'
import { Card } from '#/widgets/frame/card'
import type { Contract } from './load-contract'

/** Which contract it is, and between whom. */
export function ContractHeader({ contract }: { contract: Contract }) {
  const { name, code, createTime, staffName, customerUnicode, customerName } = contract
  const [auntie] = contract.aunties
  return (
    <div className="bg-band px-3 pb-3">
      <p className="flex justify-between gap-2 py-2 text-white text-xs">
        <span className="shrink-0">录入信息:</span>
        <span>
          <TimeText time={createTime} />
          {staffName && `由${staffName}`}录入
        </span>
      </p>
      <Card isFlush className="divide-y divide-line">
        <div className="flex min-h-12.5 items-center gap-2 px-3.25 py-1.5">
          <h2 className="flex min-w-0 flex-1 flex-wrap items-baseline gap-x-1">
            <span className="font-medium text-base">{name}</span>
            <span className="text-hint text-xs">(合同编号{code})</span>
          </h2>
          <ContractStatusBadge status={contract.status} />
        </div>
        <PartyRow
          label="客户"
          name={customerName}
          unicode={customerUnicode}
          route="/customers/deails"
        />
        <PartyRow
          label="阿姨"
          name={auntie?.name}
          unicode={auntie?.unicode}
          route="/aunties/resume"
        />
      </Card>
    </div>
  )
}

interface PartyRowProps {
  label: string
  name?: string
  unicode?: string
  route: '/customers/deails' | '/aunties/resume'
}

function PartyRow({ label, name, unicode, route }: PartyRowProps) {
  return (
    <TextTile
      label={label}
      hintText={name}
      onBodyPressed={unicode ? () => push(route, { unicode }) : undefined}
    />
  )
}
