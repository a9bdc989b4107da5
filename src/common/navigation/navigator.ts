import { type ComponentType, createElement, type ReactElement } from 'react'
import { PageStack } from '#/base/page-stack'
import { whenIdle } from '#/base/when-idle'
import type { RouteArguments, RouteName, RouteResults } from './route-arguments'
import { showToast } from './toast'

/** Where each screen's code is loaded from when it is opened. A screen that is not built is not in it. */
export type RouteTable = {
  [N in RouteName]?: () => Promise<ComponentType<{ args: RouteArguments[N] }>>
}

type Arguments<N extends RouteName> = undefined extends RouteArguments[N]
  ? [args?: RouteArguments[N]]
  : [args: RouteArguments[N]]

type Result<N extends RouteName> = N extends keyof RouteResults ? RouteResults[N] : undefined

export const pages = new PageStack<ReactElement>()

let table: RouteTable = {}
/** Those that are here already open with the tap, not a moment later. */
const loaded = new Map<RouteName, Awaited<ReturnType<NonNullable<RouteTable[RouteName]>>>>()
/** The screen being loaded; a newer wish takes its place, a second tap does not. */
let opening: object | undefined

export function setRouteTable(routes: RouteTable) {
  table = routes
}

/** Opens a screen above the others and gives its result once it has closed. */
export async function push<N extends RouteName>(
  name: N,
  ...[args]: Arguments<N>
): Promise<Result<N> | undefined> {
  if (opening) return undefined
  const screen = await load(name, args)
  return screen && pages.push<Result<N>>('page', screen, name).closed
}

/** Opens a page that has no name of its own. */
export function pushPage<TResult>(screen: ReactElement): Promise<TResult | undefined> {
  return pages.push<TResult>('page', screen).closed
}

/** Opens a screen in place of all others, or of all above the one named `keep`. */
export async function pushAndClear(name: RouteName, keep?: RouteName) {
  const screen = await load(name, undefined)
  if (screen) pages.pushAndClear(screen, name, keep)
}

/** Loads the code of likely next screens once there is nothing else to do, so that they open at once. */
export function preload(...names: RouteName[]) {
  whenIdle(() => {
    // A failure shows when the screen is opened.
    for (const name of names) loadScreen(name).catch(() => {})
  })
}

async function loadScreen(name: RouteName) {
  const Screen = await table[name]?.()
  if (Screen) loaded.set(name, Screen)
  return Screen
}

async function load<N extends RouteName>(name: N, args: RouteArguments[N] | undefined) {
  if (!table[name]) {
    showToast('该功能暂未开放')
    return undefined
  }
  const wish = {}
  opening = wish
  try {
    const Screen = loaded.get(name) ?? (await loadScreen(name))
    if (opening !== wish) return undefined
    return createElement(Screen as ComponentType<{ args: typeof args }>, { args })
  } catch {
    showToast('页面加载失败, 请检查网络后重试!')
    return undefined
  } finally {
    if (opening === wish) opening = undefined
  }
}
