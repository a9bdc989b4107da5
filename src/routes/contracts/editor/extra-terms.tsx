import { addDays } from '#/base/dates/dates'
import { useToday } from '#/common/clock/use-clock'
import { AuntieRoom } from '#/models/aunties/auntie-room'
import { ChoiceDateTile } from '#/widgets/form/choices/choice-date-tiles'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ExtraDataButtons, ExtraDataRows, useExtraData } from '#/widgets/form/extra-data'
import { IntInputTile, StringInputTile } from '#/widgets/form/inputs/input-tile'
import { type Form, isEmptyValue } from '#/widgets/form/use-form'
import { AuntieServiceFeeTile } from './auntie-rows'
import type { ContractValues } from './contract-values'

const terms = [
  ['内部备注', 'remark'],
  ['阿姨服务费', 'auntieServiceFee'],
  ['约定定金', 'earnestAmount'],
  ['约定尾款', 'remainingAmount'],
  ['住宿情况', 'auntieRoom'],
  ['预产期', 'customerDue'],
  ['工资发放日', 'wageDay'],
  ['补充条款', 'customTerms'],
] as const

/** What a contract may say besides: each row comes with its button, or with a value of its own. */
export function ExtraTerms({ form: { rows, values } }: { form: Form<ContractValues> }) {
  const today = useToday()
  const extras = useExtraData(
    terms.map(([label]) => label),
    terms.map(([label, key]) => !isEmptyValue(values[key]) && label),
  )
  return (
    <>
      <ExtraDataRows
        extras={extras}
        rows={{
          内部备注: (
            <StringInputTile
              label="内部备注"
              hintText="合同内部备注, 客户不可见"
              textAlign="start"
              controller={rows.remark}
            />
          ),
          住宿情况: (
            <ChoiceSingleLabelTile
              label="住宿"
              choices={AuntieRoom.values}
              controller={rows.auntieRoom}
            />
          ),
          预产期: (
            <ChoiceDateTile
              label="预产期"
              hintText="请输入预产期"
              minDate={addDays(today, 1)}
              controller={rows.customerDue}
            />
          ),
          工资发放日: (
            <IntInputTile
              label="工资发放日"
              hintText="请选择工资发放日"
              controller={rows.wageDay}
            />
          ),
          补充条款: (
            <StringInputTile
              label="补充条款"
              hintText="模板合同之外, 客户要求的补充条款内容"
              keyboardType="multiline"
              controller={rows.customTerms}
            />
          ),
        }}
      />
      <ExtraDataRows
        extras={extras}
        rows={{
          阿姨服务费: <AuntieServiceFeeTile controller={rows.auntieServiceFee} />,
          约定定金: (
            <IntInputTile
              label="约定定金(元)"
              hintText="约定客户缴纳的定金"
              controller={rows.earnestAmount}
            />
          ),
          约定尾款: (
            <IntInputTile
              label="约定尾款(元)"
              hintText="约定客户后期支付的尾款"
              controller={rows.remainingAmount}
            />
          ),
        }}
      />
      <ExtraDataButtons extras={extras} heading="增加用工需求:" />
    </>
  )
}
