import { useEffect } from 'react'
import { clearCache } from '#/common/clear-cache'
import { profileNotifier } from '#/common/profile-change-notifier'
import { storeUtils } from '#/common/store-utils'
import { AppBar } from '#/widgets/app-bar'
import { BottomBar } from '#/widgets/bottom-bar'
import { Screen } from '#/widgets/screen'
import { StoreSwitcher } from '#/widgets/store-switcher'

export function HomeRoute() {
  useEffect(() => {
    clearCache()
    // Whoever failed to answer has been told of already; the old stores stay until the next visit.
    loadStores().catch(() => {})
  }, [])

  return (
    <Screen header={<AppBar title={<StoreSwitcher />} />} footer={<BottomBar tab="/home" />}>
      {null}
    </Screen>
  )
}

async function loadStores() {
  profileNotifier.stores = await storeUtils.stores()
  profileNotifier.accessStoreIds = await storeUtils.accessStoreIds()
}
