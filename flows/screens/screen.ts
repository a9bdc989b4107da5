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
  // Home has tiles of the same names.
  see('门店管理'),
  top => top.getByRole('button', { name: title, exact: true }).last().tap(),
]

/** The same screens, as the owner of the cleaning company gets to them. */
export function ofCleaningCompany<T extends Screens>(screens: T): T {
  const entries = Object.entries(screens)
  return Object.fromEntries(
    entries.map(([name, screen]) => [name, { account: '13800000004', ...screen }]),
  ) as T
}

/** Waits for the next page, where the one before has a button of the same name as the next step. */
export const see =
  (text: string): Step =>
  top =>
    top.getByText(text).first().waitFor()
