import { contractApi } from '#/api/contract-api'
import { type Lists, withLists } from '#/common/reference/with-lists'
import { moneyLists, moneyRecord } from '#/domains/finances/money-records'
import type { DetailsResponseContent } from '#/models/api/contract/details-content'
import type { RecordListItem } from '#/models/money/money-record'

export type Contract = ReturnType<typeof contractOf>
export type ContractAuntie = Contract['aunties'][number]

/** All of a contract, with the names of the subjects and accounts of its money. */
export async function loadContract(unicode: string, show: (draft: Contract) => void) {
  const details = await contractApi.details({
    unicode,
    showFinanceRecords: true,
    showEcontracts: true,
  })
  return withLists(moneyLists, lists => contractOf({ ...details, unicode }, lists), show)
}

function contractOf(
  contract: DetailsResponseContent & { unicode: string },
  lists: Lists<typeof moneyLists>,
) {
  const named = (records: readonly RecordListItem[] = []) =>
    records.map(record => moneyRecord(record, lists))
  return {
    ...contract,
    name: `${contract.jobName ?? ''}合同`,
    financeRecords: named(contract.financeRecords),
    aunties: contract.aunties.map(auntie => ({
      ...auntie,
      financeRecords: named(auntie.financeRecords),
    })),
  }
}
