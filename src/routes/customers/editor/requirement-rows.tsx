import { basicsUtils } from '#/common/reference/basics-utils'
import { ChoiceAgeRangeTile, ChoiceSalaryRangeTile } from '#/domains/people/range-tiles'
import { Gender } from '#/models/values/personal-values'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { ExtraDataRows, useExtraData } from '#/widgets/form/extra-data'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import type { CustomerRows, CustomerValues } from './customer-values'

/** Starts with the rows for which there is a value. */
export function useRequirements(first: Partial<CustomerValues>) {
  return useExtraData(
    ['休息时间', '学历要求', '年龄要求', '经验要求', '是否住家', '性别要求', '月工资范围'],
    [
      !!first.workRestDesc && '休息时间',
      !!first.education && '学历要求',
      !!first.age && '年龄要求',
      !!first.experience && '经验要求',
      !!first.liveIn && '是否住家',
      !!first.gender && '性别要求',
      !!first.salary && '月工资范围',
    ],
  )
}

interface RequirementRowsProps {
  rows: CustomerRows
  extras: ReturnType<typeof useRequirements>
}

/** What the customer asks of an auntie. */
export function RequirementRows({ rows, extras }: RequirementRowsProps) {
  return (
    <ExtraDataRows
      extras={extras}
      rows={{
        休息时间: (
          <StringInputTile
            label="休息时间"
            hintText="请输入休息时间"
            controller={rows.workRestDesc}
          />
        ),
        学历要求: (
          <ChoiceSingleLabelTile
            label="学历要求"
            choices={basicsUtils.educations}
            controller={rows.education}
          />
        ),
        年龄要求: (
          <ChoiceAgeRangeTile label="年龄要求" hintText="请输入年龄要求" controller={rows.age} />
        ),
        经验要求: (
          <ChoiceSingleTile
            label="经验要求"
            hintText="请选择经验要求"
            pickerType="cupertino"
            choices={requirableExperiences}
            controller={rows.experience}
          />
        ),
        是否住家: (
          <ChoiceSingleTile
            label="是否住家"
            hintText="请选择是否住家"
            pickerType="cupertino"
            choices={basicsUtils.liveins}
            controller={rows.liveIn}
          />
        ),
        性别要求: (
          <ChoiceSingleLabelTile
            label="性别要求"
            choices={Gender.values}
            controller={rows.gender}
          />
        ),
        月工资范围: (
          <ChoiceSalaryRangeTile
            label="月工资范围"
            hintText="请输入月工资范围"
            controller={rows.salary}
          />
        ),
      }}
    />
  )
}

/** Less than a year would be saved as no requirement at all. */
const requirableExperiences = async () =>
  (await basicsUtils.experiences()).filter(({ code }) => code !== 0)
