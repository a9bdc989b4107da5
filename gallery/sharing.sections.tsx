import { callPhone } from '#/common/call-phone'
import { pushPage } from '#/common/navigator'
import { webAddress } from '#/common/web-address'
import { weChatUtils } from '#/common/wechat-utils'
import { payWithAlipay } from '#/platform/alipay'
import { setStandIn } from '#/platform/stand-in'
import { WebPageRoute } from '#/routes/web-page-route'
import { showPaymentPicker } from '#/widgets/pickers/payment-picker'
import { shareText, shareUrl } from '#/widgets/share/common-share-route'
import { showHandover } from '#/widgets/stand-in-sheet'

setStandIn(showHandover)

const actions = ['session', 'timeline', 'sms', 'clipboard'] as const

export const sections = {
  分享和支付: {
    分享链接: () =>
      shareUrl({
        actions,
        smsContent:
          '推荐大家加入这个家政公司，工作多，工资高。http://localhost/webapp/#/join/U1/C1',
        wxUrl: 'http://localhost/webapp/#/join/U1/C1',
        wxTitle: '和悦家政',
        wxDescription: '推荐大家加入这个家政公司，工作多，工资高。',
      }),
    分享文字: () =>
      shareText({
        actions,
        text: '很长的文字。'.repeat(200),
        title: <p className="p-3">分享文字</p>,
      }),
    网页: () =>
      pushPage(
        <WebPageRoute
          pageTitle="一个标题很长很长很长很长很长的网页"
          pageUrl={webAddress('/html/cleaning.html')}
          shareActions={actions}
          shareTitle="保洁"
        />,
      ),
    拨打电话: () => callPhone('13800000001'),
    支付方式: () => showPaymentPicker(<p className="py-4">体检套餐 × 2，共 398 元</p>),
    微信支付: () => weChatUtils.pay({ prepayid: 'wx20260101' }),
    支付宝支付: () => payWithAlipay('total_amount=0.01&sign=a='),
  },
}
