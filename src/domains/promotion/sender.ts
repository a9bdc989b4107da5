import { useNotifier } from '#/base/state/use-notifier'
import { useLoad } from '#/common/loading/use-load'
import { webAddress } from '#/common/navigation/web-address'
import { storeUtils } from '#/common/reference/store-utils'
import { profileNotifier, workingStore } from '#/common/session/profile-change-notifier'

/** The agency's micro-site with the signed-in user as its contact, as it is passed on. */
export function micrositeAddress() {
  return webAddress('/webapp/#/home', profileNotifier.company?.code, profileNotifier.user?.unicode)
}

/** What a poster says of the user who sends it. What is not known is an empty text. */
export function useSender() {
  const { data: stores } = useLoad({ load: storeUtils.stores, on: ['stores'] })
  return useNotifier(profileNotifier, ({ user }) => {
    const store = workingStore()
    return {
      nickname: user?.nickname ?? '',
      mobile: user?.mobile ?? '',
      storeName: (stores?.find(({ id }) => id === store?.id) ?? store)?.name ?? '',
      /** Address of the picture of their own QR code. */
      qrcode: user?.qrcode ?? '',
      microsite: micrositeAddress(),
    }
  })
}

export type Sender = ReturnType<typeof useSender>
