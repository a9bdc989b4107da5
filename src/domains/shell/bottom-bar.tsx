import { useNotifier } from '#/base/state/use-notifier'
import { pages, pushAndClear } from '#/common/navigation/navigator'
import type { RouteName } from '#/common/navigation/route-types'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import type { IconComponent } from '#/widgets/icons/icon-component'
import { featureIcons } from './feature-icons'
import './bottom-bar.css'

interface Tab {
  route: RouteName
  label: string
  icon: IconComponent
  isShown?: boolean
}

interface BottomBarProps {
  /** The tab that the screen belongs to, be it the tab's own screen or one below it. */
  tab: RouteName
}

/** Leads to the main sections. "/home" stays below whatever section is open. */
export function BottomBar({ tab: current }: BottomBarProps) {
  const { company, debugMode } = useNotifier(profileNotifier, ({ company, debugMode }) => ({
    company,
    debugMode,
  }))
  const tabs: Tab[] = [
    { route: '/home', label: '首页', icon: featureIcons.home },
    { route: '/customers', label: '客户', icon: featureIcons.customers },
    {
      route: '/aunties',
      label: company?.auntiesName || '阿姨',
      icon: featureIcons.aunties,
      isShown: company?.hasAunties ?? false,
    },
    {
      route: '/orders',
      label: company?.ordersName || '订单',
      icon: featureIcons.orders,
      isShown: company?.hasOrders ?? false,
    },
    { route: '/debugger', label: '调试', icon: featureIcons.debug, isShown: debugMode },
  ]

  function open(route: RouteName) {
    if (pages.page?.name === route) return
    if (route !== '/home' || !pages.backTo(route)) void pushAndClear(route, '/home')
  }

  return (
    // Above the keyboard there is no room for it: an iPhone's goes over it, others leave a low page.
    <nav
      ref={markPage}
      className="z-10 mb-[calc(-1*min(var(--keyboard,0px),3.25rem+env(safe-area-inset-bottom)))] flex shrink-0 bg-card pb-[env(safe-area-inset-bottom)] shadow-[0_-1px_0_var(--line)] [@media(max-height:440px)]:hidden"
    >
      {tabs
        .filter(({ isShown = true }) => isShown)
        .map(({ route, label, icon: Icon }) => {
          const isCurrent = route === current
          return (
            <button
              key={route}
              type="button"
              aria-current={isCurrent ? 'page' : undefined}
              className={`flex min-h-13 min-w-0 flex-1 flex-col items-center justify-center gap-0.5 text-xs active:bg-hint/10 ${isCurrent ? 'text-accent' : 'text-hint'}`}
              onClick={() => open(route)}
            >
              <Icon className="size-6" />
              <span className="max-w-full truncate">{label}</span>
            </button>
          )
        })}
    </nav>
  )
}

/** For the styles: the web views of old phones have no `:has()`. */
function markPage(bar: HTMLElement | null) {
  bar?.parentElement?.toggleAttribute('data-has-bar', true)
}
