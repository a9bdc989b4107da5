import { registerPlugin } from '@capacitor/core'
import type { PushClient } from './push'

const plugin = registerPlugin<PushClient>('JPush')

export const askDevice = (request: (client: PushClient) => Promise<void>) => request(plugin)
