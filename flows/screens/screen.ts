import type { Locator } from '@playwright/test'
import type { RouteName } from '#/common/navigation/route-types'
import { pullDown } from '../support/touch'
import type { Step } from '../support/way'

export interface Screen {
  /** Who signs in; left out, the owner of the agency. With null nobody does. */
  account?: string | null
  /** From home, or from the very first start. */
  way: Step[]
  /** The endpoint that it cannot be shown without. Its first answer is made to fail. */
  loads?: string
  /** How to try again, if not by a tap on the failure view. */
  retry?: Step
  /** What shows once it has its data: a text, where it has any. */
  shows: string | RegExp | ((front: Locator) => Locator)
}

/** By the name of the route; what has none is called after the one it is opened from. */
export type Screens = Partial<Record<RouteName, Screen>> & Record<`${RouteName}: ${string}`, Screen>

type OutOfReach =
  // Only in debug builds, and for the developers whose numbers a build names.
  | '/debugger'
  // No screen leads there: its entries are among all features.
  | '/settings'

/** A route without a row does not compile. */
export type EveryScreen = Screens & Record<Exclude<RouteName, OutOfReach>, Screen>

/** Tries again by pulling the failure view down. */
export const byPull: Step = (_, page) => pullDown(page)

/** The same screens, as the owner of the cleaning company gets to them. */
export function ofCleaningCompany<T extends Screens>(screens: T): T {
  const entries = Object.entries(screens)
  return Object.fromEntries(
    entries.map(([name, screen]) => [name, { account: '13800000004', ...screen }]),
  ) as T
}

/** Opens or picks whoever heads a list of people. */
export const firstPerson: Step = front => front.getByRole('article').getByRole('button').first()
