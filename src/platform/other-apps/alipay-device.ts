import { registerPlugin } from '@capacitor/core'
import type { AlipayResult } from './alipay'

interface AlipayPlugin {
  pay(options: {
    order: string
  }): Promise<{ resultStatus?: string; result?: string; memo?: string }>
}

const plugin = registerPlugin<AlipayPlugin>('Alipay')

export async function pay(order: string): Promise<AlipayResult> {
  const { resultStatus, ...result } = await plugin.pay({ order })
  return { ...result, resultStatus: resultStatus ? Number(resultStatus) : undefined }
}
