import { apiClient } from '#/api/client/api-client'
import { deviceTexts } from '#/platform/device'
import { apiBaseAddress, isDebug, requestHead } from './global'
import { profileNotifier } from './profile-change-notifier'
import { profileUtils } from './profile-utils'

/** Tells the client where the service is and who is asking. */
export function connectClient() {
  apiClient.setup({
    baseAddress: () => apiBaseAddress(profileNotifier.debugMode),
    signingKey: import.meta.env.VITE_SIGNING_KEY,
    token: () => profileUtils.profile.token,
    device: async () => ({ ...requestHead, ...(await deviceTexts()) }),
    logging: isDebug,
  })
}
