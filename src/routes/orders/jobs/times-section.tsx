import type { MouseEvent } from 'react'
import { toStringAsGood } from '#/base/numbers'
import { same } from '#/models/values/codes'
import { JobUnit } from '#/models/values/reference-values'
import { FormGroup } from '#/widgets/form/form-group'
import { DoubleInputTile, IntInputTile } from '#/widgets/form/inputs/input-tile'
import type { Form } from '#/widgets/form/use-form'
import { showPopupMenu } from '#/widgets/overlays/popup-menu'
import CaretDown from '~icons/ph/caret-down-fill'
import type { JobValues } from './job-values'

interface TimesSectionProps {
  form: Form<JobValues>
  units: readonly JobUnit[]
}

/** What one unit of a single service costs, and how long it takes. */
export function TimesSection({ form: { rows, values, set }, units }: TimesSectionProps) {
  const { unit } = values

  function pickUnit({ currentTarget }: MouseEvent) {
    const entries = units.map(choice => ({
      label: choice.name,
      isChecked: same(choice, unit),
      onPressed: () => set({ unit: choice }),
    }))
    void showPopupMenu(currentTarget, entries)
  }

  return (
    <FormGroup>
      <DoubleInputTile
        label="上门价格"
        hintText="请输入上门价格"
        controller={rows.doorPrice}
        suffixIcon={
          <>
            元
            <i className="mx-1.5 h-4 w-px bg-line" />
            <button
              type="button"
              aria-haspopup="menu"
              className={`flex min-h-11 min-w-11 items-center justify-between gap-0.5 pr-1 active:opacity-60 ${unit ? '' : 'text-hint'}`}
              onClick={pickUnit}
            >
              {unit?.name ?? '单位'}
              <CaretDown className="size-3" />
            </button>
          </>
        }
      />
      {unit && !same(unit, JobUnit.hour) && (
        <DoubleInputTile
          label="服务时长(小时)"
          hintText="请输入服务时长"
          mistake="请输入正确的服务时长"
          controller={rows.duration}
          formatter={hours => toStringAsGood(Math.ceil(hours * 2) / 2, 1)}
        />
      )}
      <IntInputTile
        label="最少数量"
        hintText="请输入单次服务最少数量"
        mistake="请输入正确的最少数量"
        controller={rows.minimum}
      />
    </FormGroup>
  )
}
