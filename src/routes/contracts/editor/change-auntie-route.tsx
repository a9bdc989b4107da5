import { contractApi } from '#/api/contract-api'
import { PeriodTile, wholePeriod } from '#/domains/contracts/period-tile'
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

/** Puts another auntie on a contract. */
export function ChangeAuntieRoute({ unicode }: { unicode: string }) {
  const { close } = useLayer()
  const form = useForm<AuntieValues>()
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
      checks={{ ...auntieChecks, period: wholePeriod('请选择上下户时间') }}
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
