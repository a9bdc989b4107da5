import { smsApi } from '#/api/sms-api'
import { useLoad } from '#/common/loading/use-load'
import { payOrder } from '#/domains/payments/pay-order'
import { useOffer } from '#/domains/purchases/use-offer'
import { Payment } from '#/models/money/payment'
import { CheckedLabelGridView } from '#/widgets/controls/checked-label-grid-view'
import { FormGroup } from '#/widgets/form/form-group'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { EmptyView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'

const notes = [
  '1.本短信使用三网合一专属通道，99%的到达率。',
  '2.推广短信，内容将会自动审核，内容不允许有色情、暴力、反政府等言论内容。',
  '3.短信包购买后，门店中业务老师均可使用。',
  '4.短信将在如下场景消耗：发送营销短信、客户在热文推广和微网站留单等。',
].join('\n')

/** Sells a pack of messages. */
export function BuySuiteView({ close }: { close: () => void }) {
  const offer = useLoad({ load: smsApi.suites })
  const suites = offer.data?.list ?? []
  const [suite, setSuite] = useOffer(suites, ({ code }) => code)

  async function onShowPayment(code: number) {
    const paidWith = await payOrder({
      loadingText: '正在创建充值订单...',
      topic: 'sms',
      weChatPay: () => smsApi.preorderWeChatPay({ code }),
      alipay: () => smsApi.preorderAlipay({ code }),
    })
    // WeChat says no more than that it took the order.
    if (paidWith === Payment.alipay) close()
  }

  return (
    <Screen
      header={<AppBar centerTitle title="短信套餐充值" />}
      footer={
        suite && <BottomButton onPressed={() => onShowPayment(suite.code)}>充值</BottomButton>
      }
    >
      <ReloadableView loaded={offer}>
        {() =>
          suite ? (
            <CardStack>
              <FormGroup note={notes}>
                <div className="p-3">
                  <h2 className="pb-3 font-medium text-base">短信套餐包</h2>
                  <CheckedLabelGridView
                    label="短信套餐包"
                    items={suites}
                    extraItems={[]}
                    selectedItems={[suite]}
                    minSelection={1}
                    maxSelection={1}
                    onSelectedItemsChanged={([suite]) => setSuite(suite)}
                  />
                </div>
                <p className="p-3 text-right text-base">
                  合计：<b className="mr-0.5 font-semibold text-success text-xl">{suite.price}</b>元
                </p>
              </FormGroup>
            </CardStack>
          ) : (
            <EmptyView />
          )
        }
      </ReloadableView>
    </Screen>
  )
}
