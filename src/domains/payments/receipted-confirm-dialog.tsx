import { showToast } from '#/common/navigation/toast'
import { getNetworkImageData } from '#/common/pictures/picture-cache'
import { weChatUtils } from '#/common/sharing/wechat-utils'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { showDialog } from '#/widgets/overlays/dialogs'

interface ReceiptedConfirmOptions {
  titleText: string
  contentText?: string
  /** The code that the customer scans to pay. */
  qrcodeImageUrl?: string
  cancelText?: string
}

/** Asks whether a payment has come in: true, false, or nothing when the user did not answer. */
export function showReceiptedConfirmDialog({
  titleText,
  contentText,
  qrcodeImageUrl,
  cancelText = '暂不收款',
}: ReceiptedConfirmOptions) {
  const content = (
    <>
      {contentText}
      {qrcodeImageUrl && <PaymentCode address={qrcodeImageUrl} />}
    </>
  )
  return showDialog(titleText, content, [
    { text: cancelText, result: false },
    { text: '确认收款成功', result: true, isDanger: true },
  ])
}

function PaymentCode({ address }: { address: string }) {
  async function share() {
    const code = await getNetworkImageData(address)
    const isShared = !!code && (await weChatUtils.shareBinaryImage(code))
    showToast(isShared ? '分享成功!' : '分享失败, 请使用其他方式分享!')
  }

  return (
    <button
      type="button"
      aria-label="把收款码分享到微信"
      className="mt-3 block w-full border-line border-t pt-3"
      onClick={share}
    >
      <NetworkPicture address={address} fit="contain" className="size-50" />
    </button>
  )
}
