import { formatYMD } from '#/base/dates/dates'
import { webAddress } from '#/common/navigation/web-address'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { showDialog } from '#/widgets/overlays/dialogs'

/** Shows the code that workers scan to be told of their visits in WeChat. */
export function showWeChatBindingDialog() {
  // With the day in its address, the picture is fetched anew once a day.
  const address = webAddress(`/statics/employimg/servicebindqrcode.jpg?${formatYMD(new Date())}`)
  const content = (
    <>
      <div className="mb-3 border-line border-b pb-3 text-left">
        <p>1. 首先引导服务人员微信扫码，点击消息绑定手机号后。</p>
        <p>2. 然后客服在后台派单后，服务人员可及时在微信中收到派单通知。</p>
      </div>
      <NetworkPicture address={address} fit="contain" className="size-[min(53vw,30vh)]" />
    </>
  )
  return showDialog('提示', content, [{ text: '关闭', result: true }])
}
