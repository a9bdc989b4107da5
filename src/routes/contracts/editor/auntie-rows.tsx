import type { DateRange } from '#/base/dates/date-range'
import type { ValueController } from '#/base/state/value-controller'
import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import { notNegative } from '#/domains/finances/not-negative'
import { PersonTile } from '#/domains/people/person-tile'
import type { Auntie } from '#/models/aunties/auntie'
import { IntInputTile } from '#/widgets/form/inputs/input-tile'
import type { Form } from '#/widgets/form/use-form'

/** What is asked wherever an auntie is put on a contract. */
export interface AuntieValues {
  auntie: Auntie
  auntieSalary: number
  workDays: number
  auntieServiceFee: number
  period: DateRange
}

export const auntieChecks = {
  auntie: '请选择服务人员',
  auntieSalary: (salary = 0) => salary <= 0 && '请输入阿姨月工资',
  workDays: (days = 0) => days <= 0 && '请输入阿姨月工作天数',
  auntieServiceFee: notNegative('阿姨服务费'),
} as const

interface AuntieTileProps {
  controller: ValueController<Auntie>
  readOnly?: boolean
  picking?: { picked: readonly Auntie[] }
}

export function AuntieTile(tile: AuntieTileProps) {
  return <PersonTile label="服务人员" showPicker={showAuntiesPicker} {...tile} />
}

export function SalaryTiles({ rows }: { rows: Form<AuntieValues>['rows'] }) {
  return (
    <>
      <IntInputTile label="阿姨工资(元/月)" controller={rows.auntieSalary} />
      <IntInputTile label="月工作天数" controller={rows.workDays} />
    </>
  )
}

export function AuntieServiceFeeTile({ controller }: { controller: ValueController<number> }) {
  return (
    <IntInputTile
      label="阿姨服务费(元)"
      hintText="阿姨上户需要支付的服务费"
      controller={controller}
    />
  )
}
