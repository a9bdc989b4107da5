import { healthApi } from '#/api/health-api'
import { useLoad } from '#/common/loading/use-load'
import { payOrder } from '#/domains/payments/pay-order'
import { HolderLine } from '#/domains/purchases/card-holder'
import { OrderButton } from '#/domains/purchases/order-button'
import { useOffer } from '#/domains/purchases/use-offer'
import type { ProductAddress as Hospital, Product } from '#/models/api/health/catalogue-content'
import type { Auntie } from '#/models/aunties/auntie'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card, CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ValueRow } from '#/widgets/frame/value-row'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { showWheelPicker } from '#/widgets/pickers/wheel-picker'
import { HtmlView } from '#/widgets/web/html-view'
import { DateChips } from './date-chips'
import { HtmlCard } from './html-card'

interface BuyAppointmentViewProps {
  product: Product
  aunties: readonly Auntie[]
}

/** The second step: where and when, and the payment, which makes the order. */
export function BuyAppointmentView({ product, aunties }: BuyAppointmentViewProps) {
  const { code } = product
  const details = useLoad({ load: healthApi.productDetails, query: { code }, on: ['day'] })
  const hospitals = details.data?.list ?? []
  const [hospital, setHospital] = useOffer(hospitals, ({ id }) => id)
  const dates = hospital?.dates ?? []
  const [date, setDate] = useOffer(dates, date => date.getTime())

  async function pickHospital() {
    const result = await showWheelPicker({
      title: '选择体检中心',
      isRequired: true,
      items: hospitals,
      value: hospital,
    })
    if (result?.action === 'confirm') setHospital(result.data)
  }

  async function pay() {
    if (!hospital || !date) return
    const auntieCodes = aunties.map(({ unicode }) => unicode)
    const order = { productCode: code, auntieCodes, hospitalId: hospital.id, date }
    await payOrder({
      loadingText: `正在创建${product.name}体检订单...`,
      subject: `购买${product.name}`,
      topic: 'health',
      weChatPay: () => healthApi.preorderWeChatPay(order),
      alipay: () => healthApi.preorderAlipay(order),
    })
  }

  return (
    <Screen
      header={<AppBar centerTitle title="体检详情" />}
      footer={
        details.data && (
          <OrderButton
            label="去支付"
            total={product.price * aunties.length}
            disabled={!date}
            onPressed={pay}
          />
        )
      }
    >
      <Summary product={product} aunties={aunties} />
      <ReloadableView loaded={details}>
        {({ description }) => (
          <CardStack>
            <Card isFlush title="请选择体检中心" className="divide-y divide-line">
              {hospital ? (
                <HospitalBlock
                  hospital={hospital}
                  onPressed={hospitals.length > 1 ? pickHospital : undefined}
                />
              ) : (
                <p className={nothingOnOffer}>没有可用的体检中心!</p>
              )}
            </Card>
            {hospital && (
              <Card isFlush title="请选择体检时间" className="divide-y divide-line">
                {date ? (
                  <DateChips dates={dates} value={date} onChanged={setDate} />
                ) : (
                  <p className={nothingOnOffer}>没有可用的体检时间!</p>
                )}
              </Card>
            )}
            <HtmlCard html={description} />
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}

const nothingOnOffer = 'p-5 text-center text-danger'

/** Stays in place, and with many examinees leaves room for the rest. */
function Summary({ product, aunties }: BuyAppointmentViewProps) {
  return (
    <div className="max-h-1/3 shrink-0 overflow-y-auto border-line border-b bg-card px-6 pt-2">
      <ValueRow label="体检项目：">
        <span className="font-medium text-base leading-5">{product.name}</span>
      </ValueRow>
      <div className="flex gap-1">
        <span className="shrink-0 pt-4.5 text-hint">体检人员：</span>
        <div className="min-w-0 flex-1">
          {aunties.map(auntie => (
            <HolderLine key={auntie.unicode} {...auntie} />
          ))}
        </div>
      </div>
    </div>
  )
}

function HospitalBlock({ hospital, onPressed }: { hospital: Hospital; onPressed?: () => void }) {
  const { name, phone, address, remarks } = hospital
  return (
    <>
      <button
        type="button"
        className="flex w-full items-center gap-2 p-3 text-left enabled:active:bg-hint/10"
        disabled={!onPressed}
        onClick={onPressed}
      >
        <span className="flex min-w-0 flex-1 flex-col gap-0.5 text-hint">
          <span className="text-base text-body">{name}</span>
          {phone && <span>{phone}</span>}
          <span>{address}</span>
        </span>
        {onPressed && <RowArrow />}
      </button>
      {remarks && (
        <div className="p-3">
          <HtmlView html={remarks} />
        </div>
      )}
    </>
  )
}
