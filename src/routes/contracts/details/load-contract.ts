import { contractApi } from '#/api/contract-api'
import { withNames } from '#/domains/finances/money-records'

export type Contract = Awaited<ReturnType<typeof loadContract>>
export type ContractAuntie = Contract['aunties'][number]

/** All of a contract, with the names of the subjects and accounts of its money. */
export async function loadContract(unicode: string) {
  const contract = await contractApi.details({
    unicode,
    showFinanceRecords: true,
    showEcontracts: true,
  })
  return {
    ...contract,
    unicode,
    name: `${contract.jobName ?? ''}合同`,
    financeRecords: await withNames(contract.financeRecords),
    aunties: await Promise.all(
      contract.aunties.map(async auntie => ({
        ...auntie,
        financeRecords: await withNames(auntie.financeRecords),
      })),
    ),
  }
}
