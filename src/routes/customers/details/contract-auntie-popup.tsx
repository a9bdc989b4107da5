import { contractApi } from '#/api/contract-api'
import { type DateRange, dateRange } from '#/base/dates/date-range'
import type { ListedContract } from '#/domains/contracts/contract-list'
import { PeriodTile } from '#/domains/contracts/period-tile'
import type { CustomerContractAuntieListItem } from '#/models/api/contract/contract-list-content'
import { FormPopup } from '#/widgets/form/form-popup'
import { IntInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'

export interface ContractAuntieProps {
  contract: ListedContract
  auntie: CustomerContractAuntieListItem
}

interface AuntieValues {
  period: DateRange
  payableSalary: number
  paidSalary: number
}

function valuesOf(auntie: CustomerContractAuntieListItem): Partial<AuntieValues> {
  const { beginTime, endTime, payableSalary, paidSalary } = auntie
  return { period: beginTime && dateRange(beginTime, endTime), payableSalary, paidSalary }
}

/** Corrects when an auntie served on a contract, and what she is owed and has been paid. */
export function ContractAuntiePopup({ contract, auntie }: ContractAuntieProps) {
  const { id, name = '' } = auntie
  const form = useForm(valuesOf(auntie), async () => {
    const { aunties } = await contractApi.details({
      unicode: contract.unicode,
      showFinanceRecords: false,
      showEcontracts: false,
    })
    const stored = aunties.find(other => other.id === id)
    return stored && valuesOf(stored)
  })
  return (
    <FormPopup
      form={form}
      title={name}
      hidesTitle
      buttonText="确定"
      checks={{ period: '请选择上下户时间' }}
      savingText="正在更新阿姨..."
      save={({ period, payableSalary = 0, paidSalary = 0 }) =>
        contractApi.updateAuntie({
          contractUnicode: contract.unicode,
          auntieId: id,
          beginTime: period.start,
          endTime: period.end,
          payableSalary: Math.max(payableSalary, 0),
          paidSalary: Math.max(paidSalary, 0),
        })
      }
      savedText="更新成功"
    >
      <PeriodTile label="上下户时间" controller={form.rows.period} />
      <IntInputTile label="应发工资" controller={form.rows.payableSalary} />
      <IntInputTile label="实发工资" controller={form.rows.paidSalary} />
    </FormPopup>
  )
}
