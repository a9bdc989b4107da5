import { registerPlugin } from '@capacitor/core'
import type { AlipayResult } from './alipay'
import { untilBack } from './until-back'

interface AlipayPlugin {
  pay(options: {
    order: string
  }): Promise<{ resultStatus?: string; result?: string; memo?: string }>
}

const plugin = registerPlugin<AlipayPlugin>('Alipay')

export async function pay(order: string): Promise<AlipayResult> {
  const answer = await untilBack(() => plugin.pay({ order }))
  if (!answer) return { memo: '没有收到支付结果, 请先核对是否已付款' }
  const { resultStatus, ...result } = answer
  return { ...result, resultStatus: resultStatus ? Number(resultStatus) : undefined }
}
