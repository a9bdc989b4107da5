import type { Locator, Page } from '@playwright/test'

/** The name of what is tapped, or whatever else leads on from the page that is on top. */
export type Step = string | RegExp | ((top: Locator, page: Page) => Promise<unknown>)

interface Screen {
  /** Who signs in; left out, the owner of the agency. With null nobody does. */
  account?: string | null
  /** From home, or from the sign-in. */
  way: Step[]
  /** The endpoint that it cannot be shown without. Its first answer is made to fail. */
  loads?: string
  /** How to try again where the screen has no failure view. */
  retry?: Step
  /** A text that shows once it has its data. */
  shows: string | RegExp
}

/** By the name of the route; what has none is called after the one it is opened from. */
export type Screens = Record<string, Screen>

/** The way from home to one of all features. */
export const feature = (title: string): Step[] => [
  top => top.getByRole('banner').getByRole('button', { name: '全部功能' }).tap(),
  top => top.getByRole('button', { name: title, exact: true }).last().tap(),
]
