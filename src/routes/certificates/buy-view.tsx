import { useState } from 'react'
import { certificateApi } from '#/api/certificate-api'
import { toStringAsGood } from '#/base/numbers'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import { NoticeTile, OfferPicture, OfferTile } from '#/domains/purchases/offer-tiles'
import { OrderButton } from '#/domains/purchases/order-button'
import { PickedAuntiesTile } from '#/domains/purchases/picked-aunties-tile'
import type {
  CertificateListItem as Certificate,
  CertificateLevelListItem as Level,
  OrganizationListItem as Office,
} from '#/models/api/certificate/catalogue-content'
import type { Auntie } from '#/models/aunties/auntie'
import { FormGroup } from '#/widgets/form/form-group'
import { Card, CardStack } from '#/widgets/frame/card'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { OrderDetailsRoute } from './order-details-route'

const notes = [
  '1、考试报证流程：选择证书类型添加阿姨→支付报考费用→上传证书照片。',
  '2、提报后,公司安排时间让学员扫码参加考试，如公司组织考试则需提交考试场面的照片。',
  '3、证上报后2-3周出证。邮寄地址信息默认为公司的门店地址，收件人信息默认为管理员和管理员电话。',
  '4、严禁家政公司未进行培训，直接倒卖证书。一经发现则直接取消其考试报证业务。',
].join('\n')

/** Each belongs to the one before it. */
interface Choice {
  office?: Office
  certificate?: Certificate
  level?: Level
}

/** Applies for a certificate for some aunties, and opens the order that this makes. */
export function BuyView() {
  const offices = useLoad({ load: certificateApi.organizations })
  const [certificatesOf, setCertificatesOf] = useState<Record<number, Certificate[]>>({})
  const [{ office, certificate, level }, setChoice] = useState<Choice>({})
  const [aunties, setAunties] = useState<readonly Auntie[]>([])

  const certificates = (office && certificatesOf[office.id]) ?? []
  const total = (level?.price ?? 0) * aunties.length
  const noCertificates = office ? '没有可用的证书' : '请选择发证机构'
  const noLevels = certificate ? '没有可用的等级' : '请选择证书'

  async function chooseOffice(office: Office | undefined) {
    if (office && !certificatesOf[office.id]) {
      const organizationId = office.id
      const call = certificateApi.certificates({ organizationId })
      const answer = await runWithOverlay('加载中...', call)
      if (!answer) return
      setCertificatesOf({ ...certificatesOf, [organizationId]: answer.list })
    }
    setChoice({ office })
  }

  async function createOrder() {
    if (!certificate || !level) return
    const call = certificateApi.createOrder({
      auntieCodes: aunties.map(({ unicode }) => unicode),
      certificateId: certificate.id,
      levelId: level.id,
    })
    await runWithOverlay('正在创建证书订单...', call, {
      doneText: '创建成功',
      onDone: ({ orderNo }) => orderNo && pushPage(<OrderDetailsRoute orderNo={orderNo} />),
    })
  }

  if (!offices.data) return <ReloadableView loaded={offices} />
  return (
    <>
      <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain">
        <CardStack>
          <FormGroup>
            <OfferTile
              required
              label="发证机构"
              offers={offices.data.list}
              emptyText="没有可用的发证机构"
              emptyTone="danger"
              value={office}
              columns={1}
              aside={
                <OfferPicture address={office?.images[0]} fit="contain" className="h-25 w-37.5" />
              }
              onChanged={chooseOffice}
            />
            <OfferTile
              required
              label={'\u3000\u3000证书'}
              offers={certificates}
              emptyText={noCertificates}
              value={certificate}
              onChanged={certificate => setChoice({ office, certificate })}
            />
            <OfferTile
              required
              label={'\u3000\u3000等级'}
              offers={certificate?.levels ?? []}
              emptyText={certificates.length ? noLevels : noCertificates}
              value={level}
              columns={3}
              onChanged={level => setChoice({ office, certificate, level })}
            />
            <NoticeTile label={'\u3000\u3000单价'} tone={level ? 'price' : 'hint'}>
              {level ? `${toStringAsGood(level.price, 2)}元` : '请选择等级'}
            </NoticeTile>
            <PickedAuntiesTile label="选择学员" aunties={aunties} onChanged={setAunties} />
          </FormGroup>
          <Card title="考试报证须知">
            <p className="whitespace-pre-line text-hint leading-relaxed">{notes}</p>
          </Card>
        </CardStack>
      </div>
      <OrderButton label="提交订单" total={total} disabled={total <= 0} onPressed={createOrder} />
    </>
  )
}
