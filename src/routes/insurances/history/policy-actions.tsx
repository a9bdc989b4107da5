import { httpAddress } from '#/base/http-address'
import { pushPage } from '#/common/navigation/navigator'
import { profileUtils } from '#/common/session/profile-utils'
import { holderText } from '#/domains/purchases/card-holder'
import { payOnPage } from '#/routes/insurances/pay-on-page'
import { ValueRow } from '#/widgets/frame/value-row'
import { WebPageRoute } from '#/widgets/web/web-page-route'
import { coverText, documentTitle, type Policy, productTitle } from './policy'

export function payAgain(policy: Policy) {
  return payOnPage({
    summary: (
      <div className="px-1 pt-4 pb-3">
        <ValueRow label="保险名称：">{productTitle(policy)}</ValueRow>
        <ValueRow label="生效日期：">{coverText(policy)}</ValueRow>
        <ValueRow label="支付金额：">
          <b className="text-base leading-5">
            ￥<span className="text-danger">{policy.amount?.toFixed(2) ?? '--'}</span> 元
          </b>
        </ValueRow>
        <ValueRow label="被保人：">{policy.aunties.map(holderText).join('、')}</ValueRow>
      </div>
    ),
    loadingText: '加载中...',
    policy: async () => policy,
  })
}

export function showDocument(policy: Policy, kind: '电子保单' | '电子发票', address: string) {
  const title = documentTitle(policy, kind)
  return pushPage(
    <WebPageRoute
      pageUrl={inViewer(address)}
      pageTitle={title}
      shareActions={['session', 'sms', 'clipboard']}
      shareTitle={title}
      shareDescription={`点击查看${kind}详情`}
      shareSmsText={`${title}，${address}`}
    />,
  )
}

/** Not every web view shows a PDF by itself; the file host has a page that does. */
function inViewer(file: string) {
  const host = profileUtils.profile.system?.fileUrl
  if (!host || !httpAddress(host)) return file
  return new URL(`/pdfviewer/web/viewer.html?${new URLSearchParams({ file })}`, host).href
}
