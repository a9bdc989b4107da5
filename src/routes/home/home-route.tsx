import { useEffect, useState } from 'react'
import { changes } from '#/api/client/changes'
import type { Layer } from '#/base/state/page-stack'
import { useNotifier } from '#/base/state/use-notifier'
import { whenIdle } from '#/base/tasks/when-idle'
import { useOnOpen } from '#/base/use-on-open'
import { useReloadWhenStale } from '#/common/loading/use-reload-when-stale'
import { preload } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { loadPinyin } from '#/common/reference/pinyin'
import { warmUp } from '#/common/reference/warm-up'
import { profileNotifier, workingStore } from '#/common/session/profile-change-notifier'
import { profileUtils } from '#/common/session/profile-utils'
import { rights } from '#/common/session/rights'
import { BottomBar } from '#/domains/shell/bottom-bar'
import { MainBar } from '#/domains/shell/main-bar'
import { StoreSwitcher } from '#/domains/shell/store-switcher'
import { listenToAppState } from '#/platform/window/app-state'
import { Card, CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { useLayer } from '#/widgets/frame/use-layer'
import { PullToRefresh } from '#/widgets/lists/pull-to-refresh'
import { usePull } from '#/widgets/lists/use-pull'
import { HomeData } from './home-data'
import { HottestCard } from './hottest-card'
import { LargeTiles } from './large-tiles'
import { NoticeRow } from './notice-row'
import { setPushTags, subscribeToStores } from './push-tags'
import { Shortcuts } from './shortcuts'
import { StatisticsCard } from './statistics-card'
import { TodoCard } from './todo-card'
import { offerUpdate } from './update-dialog'
import { watchMessages } from './watch-messages'

/** Where most go from here. */
const nextScreens = [
  '/all',
  '/messages',
  '/customers',
  '/aunties',
  '/aunties/new',
  '/orders',
  '/calendar',
] as const

export function HomeRoute() {
  const layer = useLayer()
  const [data] = useState(() => new HomeData())
  const { wasAsked, messages, todos, saleStatistics, advertisements } = useNotifier(
    data,
    ({ content }) => content,
  )
  const { isClean, hasStatistics } = useNotifier(profileNotifier, ({ company }) => ({
    isClean: company?.homeTemplate === 1,
    hasStatistics: rights.seeSaleStatistics(),
  }))

  useReloadWhenStale(data.messages)
  useReloadWhenStale(data.todos)
  useReloadWhenStale(data.saleStatistics)
  useReloadWhenStale(data.advertisements)
  // Signing out ends the push messages. Who signs in again above another screen may stay there all day.
  const token = useNotifier(profileNotifier, () => profileUtils.profile.token)
  useEffect(() => {
    if (token) subscribeToStores().catch(() => {})
  }, [token])
  useOnOpen(() => {
    setPushTags([workingStore()?.id])
    void refresh().then(() => {
      preload(...nextScreens)
      void warmUp()
      // Long lists of names would else wait for it when they are opened.
      whenIdle(() => loadPinyin().catch(() => {}))
    })
    askBeforeLeaving(layer)
    const stopListening = listenToAppState(isActive => isActive && profileNotifier.follow())
    const stopWatching = watchMessages(() => data.refreshMessages())
    return () => {
      stopListening()
      stopWatching()
    }
  })

  async function refresh() {
    try {
      await data.refresh()
      void offerUpdate()
    } catch {
      // The user has been told, and what was there stays.
    }
  }

  const pull = usePull(async () => {
    // A colleague may have opened one, or given access to one.
    changes.announce('stores')
    await profileNotifier.follow()
    void subscribeToStores().catch(() => {})
    await refresh()
  })

  const onRetry = wasAsked ? pull.onRefresh : undefined
  return (
    <Screen
      header={<MainBar centerTitle={false} title={<StoreSwitcher />} />}
      footer={<BottomBar tab="/home" />}
    >
      <PullToRefresh {...pull}>
        <CardStack>
          <TodoCard todos={todos} onRetry={onRetry} />
          {hasStatistics && <StatisticsCard statistics={saleStatistics} onRetry={onRetry} />}
          <LargeTiles isClean={isClean} />
          <Card isFlush>
            <NoticeRow messages={messages} onRetry={onRetry} />
            <Shortcuts isClean={isClean} />
          </Card>
          <HottestCard advertisements={advertisements} />
        </CardStack>
      </PullToRefresh>
    </Screen>
  )
}

/** Takes a second press on back within two seconds to leave the app. */
function askBeforeLeaving(layer: Pick<Layer, 'onBack'>) {
  let lastPressedAt = 0
  layer.onBack = () => {
    const isSecond = Date.now() - lastPressedAt <= 2000
    lastPressedAt = Date.now()
    if (!isSecond) showToast('再按一次退出')
    return !isSecond
  }
}
