import { addDays } from '#/base/dates/dates'
import { range } from '#/base/numbers'
import { useToday } from '#/common/clock/use-clock'
import { ChoiceDateTile } from '#/widgets/form/choices/choice-date-tiles'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { ExtraDataRows, useExtraData } from '#/widgets/form/extra-data'
import { IntInputTile, StringInputTile } from '#/widgets/form/inputs/input-tile'
import type { CustomerRows, CustomerValues } from './customer-values'
import { IdCardRows } from './id-card-rows'

const familySizes = range(0, 10)

const familySizeText = (count: number) =>
  count >= 10 ? '10人及以上' : count ? `${count}人` : '不限'

/** Starts with the rows for which there is a value. */
export function useHousehold(first: Partial<CustomerValues>) {
  const { idcardNo, idcardName, birthday, birthplace, idcardImage } = first
  return useExtraData(
    ['家庭成员', '身份证', '房屋面积', '预产期', '宝宝生日'],
    [
      !!(idcardNo || idcardName || birthday || birthplace || idcardImage) && '身份证',
      !!(first.familyMembersCount || first.familyMembersDesc) && '家庭成员',
      !!first.houseSize && '房屋面积',
      !!first.due && '预产期',
      !!first.babyBirthday && '宝宝生日',
    ],
  )
}

interface HouseholdRowsProps {
  rows: CustomerRows
  extras: ReturnType<typeof useHousehold>
}

/** The customer's family and home. */
export function HouseholdRows({ rows, extras }: HouseholdRowsProps) {
  const today = useToday()
  return (
    <ExtraDataRows
      extras={extras}
      rows={{
        家庭成员: (
          <>
            <ChoiceSingleTile
              label="家庭成员数量"
              hintText="请选择家庭成员数量"
              pickerType="cupertino"
              choices={familySizes}
              choiceFormatter={familySizeText}
              controller={rows.familyMembersCount}
            />
            <StringInputTile
              label="家庭成员描述"
              hintText="请输入家庭成员描述"
              controller={rows.familyMembersDesc}
            />
          </>
        ),
        身份证: <IdCardRows rows={rows} />,
        房屋面积: (
          <IntInputTile
            label="房屋面积(平米)"
            hintText="请输入房屋面积"
            controller={rows.houseSize}
          />
        ),
        预产期: (
          <ChoiceDateTile
            label="预产期"
            hintText="请输入预产期"
            minDate={addDays(today, 1)}
            controller={rows.due}
          />
        ),
        宝宝生日: (
          <ChoiceDateTile
            label="宝宝生日"
            hintText="请输入宝宝生日"
            maxDate={today}
            controller={rows.babyBirthday}
          />
        ),
      }}
    />
  )
}
