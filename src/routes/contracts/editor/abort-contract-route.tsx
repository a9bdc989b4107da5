import { contractApi } from '#/api/contract-api'
import { notNegative } from '#/domains/finances/not-negative'
import { SecondaryButton } from '#/widgets/controls/buttons'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { DoubleInputTile, StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import { useLayer } from '#/widgets/frame/use-layer'

const reasons = ['阿姨态度不好', '阿姨客户没有处好', '客户自己原因']

/** Cancels a contract, with a refund to its customer or without. */
export function AbortContractRoute({ unicode }: { unicode: string }) {
  const { close } = useLayer()
  const form = useForm<{ reason: string; refundAmount: number; remark: string }>()
  return (
    <FormScreen
      form={form}
      title="取消合同"
      buttonText="确定"
      isDanger
      isEven
      besideButton={
        <SecondaryButton size="large" onPressed={close}>
          取消
        </SecondaryButton>
      }
      checks={{ refundAmount: notNegative('退款金额') }}
      savingText="取消合同..."
      save={values => contractApi.abort({ unicode, ...values })}
      savedText="取消成功"
    >
      <FormGroup note="给客户退款的金额，将在每天的资金流水中形成记录">
        <ChoiceSingleLabelTile
          label="取消原因"
          choices={reasons}
          crossAxisCount={2}
          controller={form.rows.reason}
        />
        <DoubleInputTile
          label="退款金额"
          hintText="请输入退款金额"
          controller={form.rows.refundAmount}
        />
      </FormGroup>
      <FormGroup>
        <StringInputTile
          label="备注"
          hintText="请输入备注"
          keyboardType="multiline"
          controller={form.rows.remark}
        />
      </FormGroup>
    </FormScreen>
  )
}
