import { pullDown } from '../support/app'
import type { Step } from '../support/way'

interface Screen {
  /** Who signs in; left out, the owner of the agency. With null nobody does. */
  account?: string | null
  /** From home, or from the sign-in. */
  way: Step[]
  /** The endpoint that it cannot be shown without. Its first answer is made to fail. */
  loads?: string
  /** How to try again, if not by a tap on the failure view. */
  retry?: Step
  /** A text that shows once it has its data. */
  shows: string | RegExp
}

/** By the name of the route; what has none is called after the one it is opened from. */
export type Screens = Record<string, Screen>

/** Tries again by pulling the failure view down. */
export const byPull: Step = async (front, page) => {
  // Waits until the page has slid in: before that the finger would land beside it.
  await front.getByRole('button', { name: '请重试' }).hover()
  await pullDown(page)
}

/** The same screens, as the owner of the cleaning company gets to them. */
export function ofCleaningCompany<T extends Screens>(screens: T): T {
  const entries = Object.entries(screens)
  return Object.fromEntries(
    entries.map(([name, screen]) => [name, { account: '13800000004', ...screen }]),
  ) as T
}
