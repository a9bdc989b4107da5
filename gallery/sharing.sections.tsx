/*
 * Lists actions that leave the app or open a sheet: sharing, a web page, a call and payments. The
 * section is a record of functions instead of a component, so the gallery gives each entry a
 * button and shows what it resolves to.
 */
import { pushPage } from '#/common/navigation/navigator'
import { webAddress } from '#/common/navigation/web-address'
import { callPhone } from '#/common/sharing/call-phone'
import { weChatUtils } from '#/common/sharing/wechat-utils'
import { showPaymentPicker } from '#/domains/payments/payment-picker'
import { payWithAlipay } from '#/platform/other-apps/alipay'
import { setStandIn } from '#/platform/stand-in'
import { showHandover } from '#/widgets/overlays/stand-in-sheet'
import { shareText, shareUrl } from '#/widgets/share/common-share-route'
import { WebPageRoute } from '#/widgets/web/web-page-route'

// Runs on import, and the gallery imports all section files eagerly, so `showHandover` is set
// before a button can be pressed.
setStandIn(showHandover)

/**
 * `as const` keeps the literal names in the type instead of widening them to `string`.
 */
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
    // Six characters repeated 200 times make a text of 1,200 characters.
    分享文字: () =>
      shareText({
        actions,
        text: '很长的文字。'.repeat(200),
        title: '分享文字',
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
    微信支付: () => weChatUtils.pay({ prepayId: 'wx20260101' }),
    支付宝支付: () => payWithAlipay('total_amount=0.01&sign=a='),
  },
}
