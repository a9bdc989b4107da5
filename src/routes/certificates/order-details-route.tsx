import { useState } from 'react'
import { certificateApi } from '#/api/certificate-api'
import { useLoad } from '#/common/loading/use-load'
import { payOrder } from '#/domains/payments/pay-order'
import { HolderName } from '#/domains/purchases/card-holder'
import { OrderButton } from '#/domains/purchases/order-button'
import type { OrderDetailsResponseContent as Order } from '#/models/api/certificate/order-content'
import { TimeText } from '#/widgets/controls/time-text'
import { AgreementLine } from '#/widgets/form/agreement-line'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card, CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { CertificateHeading } from './certificate-heading'
import { OrderPhotos } from './order-photos'

/** One application: where its photos are handed in, and where it is paid. */
export function OrderDetailsRoute({ orderNo }: { orderNo: string }) {
  const order = useLoad({
    load: certificateApi.orderDetails,
    query: { orderNo },
    on: ['certificates'],
  })
  return (
    <Screen
      header={<AppBar centerTitle title="考试报证详情" />}
      footer={order.data && !order.data.paid && <PayBar order={order.data} />}
    >
      <ReloadableView loaded={order}>
        {order => (
          <CardStack>
            <OrderInfo order={order} />
            <PhotosCard order={order} />
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}

function OrderInfo({ order }: { order: Order }) {
  return (
    <Card>
      <CertificateHeading order={order}>
        <span className="block text-hint text-sm">
          报证时间：
          <TimeText time={order.createTime} />
        </span>
      </CertificateHeading>
      <h2 className="pt-3 font-medium text-base">报证流程</h2>
      <p className="pt-1">1. 确认已经参加完培训，并上传培训照片。</p>
      <p className="pt-1">
        2. 上传阿姨证件照(两寸白/蓝/红底)，查看示例。或者有干净背景，直接拍照上传也可。
      </p>
      <p className="pt-1">3. 上传证件照，和线下试卷照片/担考试。</p>
    </Card>
  )
}

function PhotosCard({ order: { orderNo, images, students } }: { order: Order }) {
  return (
    <Card title="培训照片：">
      <OrderPhotos orderNo={orderNo} studentId={0} images={images} kind="培训照片" />
      {students.map(({ studentId, name = '', cardId, images }, index) => (
        <div key={studentId} className="mt-3 border-line border-t">
          <h3 className="py-2">
            <HolderName name={`${index + 1}、${name}`} cardId={cardId} />
          </h3>
          <OrderPhotos orderNo={orderNo} studentId={studentId} images={images} kind="考试照片" />
        </div>
      ))}
    </Card>
  )
}

function PayBar({ order: { orderNo, amount } }: { order: Order }) {
  const [isAccepted, setAccepted] = useState(false)
  const pay = () =>
    payOrder({
      loadingText: '正在进行支付前的准备...',
      subject: '考试报证',
      topic: 'certificates',
      weChatPay: () => certificateApi.payOrderWeChatPay({ orderNo }),
      alipay: () => certificateApi.payOrderAlipay({ orderNo }),
    })
  return (
    <>
      <AgreementLine isAgreed={isAccepted} onChanged={setAccepted}>
        学员已经参加培训和掌握相应技能，并且通过考试。
      </AgreementLine>
      <OrderButton label="去支付" total={amount} disabled={!isAccepted} onPressed={pay} />
    </>
  )
}
