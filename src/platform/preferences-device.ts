import { SecureStorage } from '@aparajita/capacitor-secure-storage'
import { Preferences } from '@capacitor/preferences'
import type { TextStore } from './preferences'

// Holds the login token, so it lies in the Keychain or Keystore.
const secretKey = 'profile_cache'
const installedKey = 'installed'

// iOS keeps the Keychain when the app is removed; a new installation starts without it.
const cleaned = (async () => {
  if ((await Preferences.get({ key: installedKey })).value) return
  await SecureStorage.remove(secretKey)
  await Preferences.set({ key: installedKey, value: '1' })
})()

export const deviceStore: TextStore = {
  async read(key) {
    if (key !== secretKey) return (await Preferences.get({ key })).value
    await cleaned
    return (await SecureStorage.get(key)) as string | null
  },
  async write(key, text) {
    if (key === secretKey) {
      await (text === undefined ? SecureStorage.remove(key) : SecureStorage.set(key, text))
    } else {
      await (text === undefined
        ? Preferences.remove({ key })
        : Preferences.set({ key, value: text }))
    }
  },
}
