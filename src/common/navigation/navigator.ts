import { type ComponentType, createElement, type ReactElement } from 'react'
import { type Layer, type LayerKind, PageStack } from '#/base/state/page-stack'
import { ValueController } from '#/base/state/value-controller'
import { whenIdle } from '#/base/tasks/when-idle'
import type { Close, PlainRouteName, RouteName, Routes, RouteTable } from './route-types'
import { showToast } from './toast'

/** What is told to a screen when it opens. */
export type Arguments<N extends RouteName> = N extends PlainRouteName
  ? [args?: Routes[N]['args']]
  : [args: Routes[N]['args']]

/** What gives a result is drawn with the function that closes it, so both sides agree on its type. */
type Content<Result> = ReactElement | ((close: Close<Result>) => ReactElement)

type Screen = ComponentType<{ args: unknown; close: Close<never> }>

interface AllRoutes {
  routeTable: RouteTable
  mayOpen: (name: RouteName) => boolean
}

export const pages = new PageStack<ReactElement>()

let routeTable: Partial<RouteTable>
let mayOpen: AllRoutes['mayOpen'] = () => true
let loadAllRoutes: () => Promise<AllRoutes>
/** Those that are here already open with the tap, not a moment later. */
const loaded = new Map<RouteName, Screen>()
/** The screen being loaded; a newer wish takes its place. */
export const opening = new ValueController<object>()

/** The start needs only its own screens, which are for everybody: the rest comes with the first other one. */
export function setRoutes(first: Partial<RouteTable>, loadAll: () => Promise<AllRoutes>) {
  routeTable = first
  loadAllRoutes = loadAll
}

/** Opens a screen above the others and gives its result once it has closed. */
export async function push<N extends RouteName>(
  name: N,
  ...[args]: Arguments<N>
): Promise<Routes[N]['result'] | undefined> {
  const { page } = pages
  const Screen = await screenOf(name)
  // Who has gone back or on meanwhile no longer wants it.
  if (!Screen || page !== pages.page) return undefined
  return open('page', close => createElement(Screen, { args, close }), name)
}

/**
 * Opens a page that has no name of its own:
 *
 *     const job = await pushPage<Job>(close => <JobPicker close={close} />)
 */
export const pushPage = <Result = never>(content: Content<Result>) => open('page', content)

/** Opens a panel above the page, which a tap outside closes. */
export const pushPopup = <Result = never>(content: Content<Result>) => open('popup', content)

/** Opens a question in the middle of the screen. */
export const pushDialog = <Result = never>(content: Content<Result>) => open('dialog', content)

function open<Result>(kind: LayerKind, content: Content<Result>, name?: string) {
  const element = typeof content === 'function' ? content(result => layer.close(result)) : content
  const layer: Layer<ReactElement, Result> = pages.push(kind, element, name)
  return layer.closed
}

/** Opens a screen in place of all others, or of all above the one named `keep`. */
export async function pushAndClear(name: RouteName, keep?: RouteName) {
  const Screen = await screenOf(name)
  if (!Screen) return
  const screen = createElement(Screen, { args: undefined, close: () => layer.close() })
  const layer = pages.pushAndClear(screen, name, keep)
}

/** Opens a screen above whatever is there or on its way, and back does not lead past it. */
export async function pushOverAll(name: RouteName) {
  const Screen = await screenOf(name)
  if (!Screen) return
  const screen = createElement(Screen, { args: undefined, close: () => layer.close() })
  const layer = pages.push('page', screen, name)
  layer.onBack = () => true
}

/** Loads the code of likely next screens once there is nothing else to do, so that they open at once. */
export function preload(...names: RouteName[]) {
  whenIdle(() => {
    // A failure shows when the screen is opened.
    for (const name of names) loadRoute(name).catch(() => {})
  })
}

async function loadRoute(name: RouteName) {
  if (!routeTable[name]) ({ routeTable, mayOpen } = await loadAllRoutes())
  const Screen = (await routeTable[name]?.()) as Screen
  loaded.set(name, Screen)
  return Screen
}

/** Gives nothing where the screen is not to open; the user has then been told why. */
async function screenOf(name: RouteName) {
  const wish = {}
  opening.value = wish
  try {
    const Screen = loaded.get(name) ?? (await loadRoute(name))
    if (opening.value !== wish) return undefined
    if (mayOpen(name)) return Screen
    showToast('您没有使用该功能的权限')
  } catch {
    showToast('页面加载失败, 请检查网络后重试, 或重新打开应用!')
  } finally {
    if (opening.value === wish) opening.clear()
  }
  return undefined
}
