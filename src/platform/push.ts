import { isNative } from './platform'

export interface PushClient {
  setup(options: {
    appKey: string
    channel: string
    isProduction: boolean
    isDebug: boolean
  }): Promise<void>
  /** Asks for permission where the system wants to be asked. */
  applyPushAuthority(options: { sound: boolean; alert: boolean; badge: boolean }): Promise<void>
  setTags(options: { tags: string[] }): Promise<void>
}

/** A browser gets no push messages, and a phone without them works all the same. */
export async function askPush(request: (client: PushClient) => Promise<void>) {
  if (!isNative) return
  const { askDevice } = await import('./push-device')
  await askDevice(request).catch(error => console.warn('Push messages', error))
}
