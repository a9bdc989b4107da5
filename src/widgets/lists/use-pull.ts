import { useState } from 'react'

/** For `PullToRefresh`: loads anew, and says whether that still runs. A button may do the same. */
export function usePull(load: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false)

  async function onRefresh() {
    setRefreshing(true)
    await load()
    setRefreshing(false)
  }

  return { refreshing, onRefresh }
}
