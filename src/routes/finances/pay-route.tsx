import { changes } from '#/api/client/changes'
import { AccountAndRemarkTiles, SubjectAndAmountTiles } from '#/domains/finances/booking-tiles'
import { bookingSave, payWord } from '#/domains/finances/save-booking'
import { useBookingChoices } from '#/domains/finances/use-booking-choices'
import { PayType, TargetType } from '#/models/money/subject'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { useSave } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { confirm } from '#/widgets/overlays/dialogs'
import { PartyTiles } from './party-tiles'
import { type PayValues, partyOf } from './pay-values'

const notes = [
  '1. 扫码即可实现收款功能，同时支持微信和支付宝付款，支持信用卡储蓄卡，同一个收款二维码可重复使用。',
  '2. 点击二维码即可分享，可实现远程付款。',
  '3. 用二维码收款的时候，收款类型、手机号和金额也可以不填，由对方填写。',
].join('\n')

const receiptTexts = { contentText: '将钱收到管理员收款码账户', cancelText: '取消' }

/** Books a receipt or a payment for anybody, and stays open for the next one. */
export function PayRoute() {
  const form = useForm<PayValues>({
    payType: PayType.receipt,
    targetType: TargetType.auntie,
    amount: 1,
  })
  const choices = useBookingChoices(form)
  const { payType, targetType } = form.values
  const word = payWord(payType)
  const hasParty = targetType !== TargetType.other
  const party = partyOf(form.values)
  const booking = bookingSave(form, { party, receiptTexts })
  const isUnpicked = hasParty && !party.auntieUnicode && !party.customerUnicode
  const who = targetType?.name
  const confirmNumber = () => confirm(`确定对“${party.mobile}”进行${word}吗？`, { okText: '确定' })

  const save = useSave(form, {
    ...booking,
    checks: {
      payType: '请选择收款或者付款',
      targetType: `请选择向谁${word}`,
      ...booking.checks,
      mobile: mobile => isUnpicked && !mobile && `请选择${who}或者输入${who}手机号码`,
    },
    beforeSave: async () => (!isUnpicked || (await confirmNumber())) && booking.beforeSave(),
  })

  return (
    <Screen
      header={<AppBar centerTitle title="收付款" />}
      footer={
        <BottomButton disabled={!choices.data} onPressed={save}>
          {payType === PayType.payment ? '付 款' : '收 款'}
        </BottomButton>
      }
    >
      <ReloadableView
        loaded={choices}
        failureText="数据读取失败，"
        onPulled={() => changes.announce('subjects', 'accounts')}
      >
        {choices => (
          <CardStack>
            <FormGroup>
              <ChoiceSingleLabelTile
                label={'\u3000收付款'}
                choices={PayType.values}
                controller={form.rows.payType}
              />
              <ChoiceSingleLabelTile
                label={`向谁${word}`}
                choices={TargetType.values}
                controller={form.rows.targetType}
              />
              <SubjectAndAmountTiles form={form} choices={choices} crossAxisCount={2} />
            </FormGroup>
            <FormGroup note={notes}>
              {hasParty && <PartyTiles form={form} />}
              <AccountAndRemarkTiles form={form} choices={choices} isMultiline />
            </FormGroup>
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}
