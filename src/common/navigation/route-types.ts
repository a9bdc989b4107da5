import type { ComponentType } from 'react'

/** What a screen takes, and what it can give back when it closes. */
export interface Route<Args = undefined, Result = never> {
  args: Args
  result: Result
}

/** Every screen by its name. Each domain adds its own, in its `routes.ts`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the domains
export interface Routes {}

export type RouteName = keyof Routes

/** The screens that open without arguments. */
export type PlainRouteName = {
  [N in RouteName]: undefined extends Routes[N]['args'] ? N : never
}[RouteName]

/** Closes a page or a popup; who opened it gets the result. */
export type Close<Result> = (result?: Result) => void

/** What the screen of that name is drawn with. */
export interface RouteProps<N extends RouteName> {
  args: Routes[N]['args']
  close: Close<Routes[N]['result']>
}

/** Where each screen's code is loaded from when it is opened. */
export type RouteTable = {
  [N in RouteName]: () => Promise<ComponentType<RouteProps<N>>>
}
