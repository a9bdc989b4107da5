import { isNative } from './platform'

export interface PushClient {
  /** With the key of the phone's project. Asks for permission where the system wants it. */
  start(): Promise<void>
  /** In place of those that it had. */
  setTags(tags: string[]): Promise<void>
}

/** A browser gets no push messages, and a phone without them works all the same. */
export async function askPush(request: (client: PushClient) => Promise<void>) {
  if (!isNative) return
  const { askDevice } = await import('./push-device')
  await askDevice(request).catch(error => console.warn('Push messages', error))
}
