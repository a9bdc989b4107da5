import { isNative } from './platform'

interface PushPlugin {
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

/** A browser gets no push messages. */
const browserSide: PushPlugin = {
  async setup() {},
  async applyPushAuthority() {},
  async setTags() {},
}

let client: Promise<PushPlugin> | undefined

/** The push service's software development kit, made at its first use. */
export function pushClient() {
  client ??= isNative
    ? import('@capacitor/core').then(({ registerPlugin }) => registerPlugin<PushPlugin>('JPush'))
    : Promise.resolve(browserSide)
  return client
}
