import { useState } from 'react'
import { walletApi } from '#/api/wallet-api'
import { useNotifier } from '#/base/state/use-notifier'
import { ValueController } from '#/base/state/value-controller'
import { usePagedList } from '#/common/loading/use-paged-list'
import { pushPage } from '#/common/navigation/navigator'
import { LedgerView } from '#/domains/finances/ledger-view'
import { ledgerPage, recordKey } from '#/domains/finances/money-records'
import type { MoneyRecord } from '#/models/money/money-record'
import { PayType } from '#/models/money/subject'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { ReturningHeader } from '#/widgets/lists/returning-header'
import { balanceText } from './balance-text'
import { WithdrawRoute } from './withdraw-route'

type Direction = { code?: number; name: string }

const both: Direction = { name: '全部' }
const directions = [both, ...PayType.values]

/** The agency's wallet: what it holds, and what went in and out. */
export function WalletRoute() {
  const [balance, setBalance] = useState<number>()
  const [direction] = useState(() => new ValueController(both))
  const records = usePagedList<MoneyRecord, Direction>({
    query: both,
    async load({ page, limit, query }, show) {
      const payType = PayType.parse(query.code)
      if (page === 1) setBalance((await walletApi.wallet()).balance)
      return ledgerPage(await walletApi.records({ page, limit, payType }), show)
    },
    keyOf: recordKey,
    on: ['finances'],
  })
  // After a payout without an answer, the old balance would say that nothing was paid.
  const isCurrent = useNotifier(records, ({ isAnswered }) => isAnswered)

  return (
    <Screen header={<AppBar centerTitle title="禾米帐户" />}>
      <BalanceHeader balance={isCurrent ? balance : undefined} />
      <LedgerView
        records={records}
        header={
          <ReturningHeader>
            <div className="border-line border-b">
              <ChoiceSingleLabelTile
                label="收支"
                choices={directions}
                controller={direction}
                onValueChanged={chosen => {
                  direction.value = chosen ?? both
                  void records.refresh(direction.value)
                }}
              />
            </div>
          </ReturningHeader>
        }
      />
    </Screen>
  )
}

function BalanceHeader({ balance }: { balance?: number }) {
  return (
    <section className="flex min-h-25 shrink-0 items-center gap-3 bg-band px-4 text-white">
      <div className="min-w-0 flex-1">
        <h2>禾米账户余额(元)</h2>
        <p className="mt-1 whitespace-nowrap font-semibold text-2xl tabular-nums">
          {balanceText(balance)}
        </p>
      </div>
      <button
        type="button"
        className="min-h-11 shrink-0 rounded-full border border-white px-5 text-base active:opacity-60"
        onClick={() => pushPage(<WithdrawRoute />)}
      >
        提现
      </button>
    </section>
  )
}
