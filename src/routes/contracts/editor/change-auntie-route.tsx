import { contractApi } from '#/api/contract-api'
import { PeriodTile, wholePeriod } from '#/domains/contracts/period-tile'
import type { Auntie } from '#/models/aunties/auntie'
import { SecondaryButton } from '#/widgets/controls/buttons'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { useForm } from '#/widgets/form/use-form'
import { useLayer } from '#/widgets/frame/use-layer'
import {
  AuntieServiceFeeTile,
  AuntieTile,
  type AuntieValues,
  auntieChecks,
  SalaryTiles,
} from './auntie-rows'

interface ChangeAuntieProps {
  /** The contract's. */
  unicode: string
  /** Who is to be replaced. */
  serving?: Partial<Auntie>
}

interface ChangeValues extends AuntieValues {
  /** No row shows her: for the check alone. */
  serving: Partial<Auntie>
}

/** Puts another auntie on a contract. */
export function ChangeAuntieRoute({ unicode, serving: first }: ChangeAuntieProps) {
  const { close } = useLayer()
  const form = useForm<ChangeValues>({ serving: first }, async () => {
    const withoutLists = { showFinanceRecords: false, showEcontracts: false }
    const { aunties } = await contractApi.details({ unicode, ...withoutLists })
    return { serving: aunties[0] }
  })
  const { serving } = form.values
  return (
    <FormScreen
      form={form}
      title="更换阿姨"
      buttonText="确定"
      isEven
      besideButton={
        <SecondaryButton size="large" onPressed={close}>
          取消
        </SecondaryButton>
      }
      checks={{
        ...auntieChecks,
        period: wholePeriod('请选择上下户时间'),
        // Whom a colleague has put on the contract meanwhile would be replaced unseen.
        serving: now =>
          now?.unicode !== serving?.unicode && `服务人员已更换为【${now?.name}】，请核对后再保存`,
      }}
      save={({ auntie, period, auntieServiceFee, auntieSalary, workDays }) =>
        contractApi.changeAuntie({
          unicode,
          beginTime: period?.start,
          endTime: period?.end,
          auntieUnicode: auntie.unicode,
          serviceFee: auntieServiceFee,
          salary: auntieSalary,
          workDays,
        })
      }
      savedText="更换阿姨成功"
    >
      <FormGroup>
        <AuntieTile picking={{ picked: [] }} controller={form.rows.auntie} />
        <SalaryTiles rows={form.rows} />
        <AuntieServiceFeeTile controller={form.rows.auntieServiceFee} />
        <PeriodTile label="上下户时间" controller={form.rows.period} />
      </FormGroup>
    </FormScreen>
  )
}
