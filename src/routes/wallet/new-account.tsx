import { walletApi } from '#/api/wallet-api'
import { CashOutKind } from '#/models/money/cash-out-account'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import type { Checks } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'

const banks = [
  '招商银行',
  '中国工商银行',
  '中国建设银行',
  '中国农业银行',
  '中国银行',
  '浦发银行',
  '中国邮政储蓄',
  '广发银行',
  '中国民生银行',
  '交通银行',
  '其它',
]

/** Each kind has rows of its own, so that a change of kind loses nothing. */
interface AccountValues {
  type: CashOutKind
  alipayName: string
  alipayAccount: string
  owner: string
  cardNo: string
  bank: string
}

const alipayChecks: Checks<AccountValues> = {
  type: '请选择账户类型',
  alipayName: '请输入支付宝姓名',
  alipayAccount: '请输入支付宝账号',
}

const cardChecks: Checks<AccountValues> = {
  type: '请选择账户类型',
  owner: '请输入银行卡户主',
  cardNo: '请输入银行卡号',
  bank: '请选择银行',
}

function save({ type, alipayName, alipayAccount, owner, cardNo, bank }: Partial<AccountValues>) {
  return walletApi.newAccount(
    type === CashOutKind.alipay
      ? { type, owner: alipayName, bank: type.name, number: alipayAccount }
      : { type, owner, bank, number: cardNo },
  )
}

/** Enters an Alipay account or a bank card to cash out to. */
export function NewAccount() {
  const form = useForm<AccountValues>({ type: CashOutKind.bankCard })
  const { rows } = form
  const isAlipay = form.values.type === CashOutKind.alipay

  return (
    <FormScreen
      form={form}
      title="添加提现账户"
      checks={isAlipay ? alipayChecks : cardChecks}
      save={save}
    >
      <FormGroup>
        <ChoiceSingleLabelTile
          label={'\u3000账户类型'}
          crossAxisCount={2}
          choices={CashOutKind.values}
          controller={rows.type}
        />
        {isAlipay && (
          <>
            <StringInputTile
              label="支付宝姓名"
              hintText="请输入支付宝姓名"
              controller={rows.alipayName}
            />
            <StringInputTile
              label="支付宝账号"
              isNumber
              hintText="请输入支付宝账号"
              controller={rows.alipayAccount}
            />
          </>
        )}
        {!isAlipay && (
          <>
            <StringInputTile
              label="银行卡户主"
              hintText="请输入银行卡户主"
              controller={rows.owner}
            />
            <StringInputTile
              label={'\u3000银行卡号'}
              hintText="请输入银行卡号"
              keyboardType="numeric"
              controller={rows.cardNo}
            />
            <ChoiceSingleTile
              pickerType="cupertino"
              label={'\u3000银行名称'}
              hintText="请选择银行"
              choices={banks}
              controller={rows.bank}
            />
          </>
        )}
      </FormGroup>
    </FormScreen>
  )
}
