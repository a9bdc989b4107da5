import { AppLauncher } from '@capacitor/app-launcher'
import { registerPlugin } from '@capacitor/core'
import type { AlipayResult } from './alipay'
import { untilBack } from './until-back'

interface AlipayPlugin {
  pay(options: {
    order: string
  }): Promise<{ resultStatus?: string; result?: string; memo?: string }>
}

const plugin = registerPlugin<AlipayPlugin>('Alipay')

/** With these Alipay does not know itself yet, and often says nothing: it may have been paid. */
const openStatuses = ['6004', '8000']

export async function pay(order: string): Promise<AlipayResult> {
  const ask = () => plugin.pay({ order })
  // Without its app Alipay asks on a page in this one, which the user may leave for a code and come
  // back to.
  const { value: hasApp } = await AppLauncher.canOpenUrl({ url: 'alipays://platformapi/startapp' })
  const { resultStatus, memo, result } = (await (hasApp ? untilBack(ask) : ask())) ?? {}
  if (!memo && (!resultStatus || openStatuses.includes(resultStatus))) {
    return { memo: '没有收到支付结果, 请先核对是否已付款' }
  }
  return { memo, result, resultStatus: Number(resultStatus) }
}
