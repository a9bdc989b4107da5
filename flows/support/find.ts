import type { Locator, Page } from '@playwright/test'

type Name = string | RegExp

export const button = (within: Page | Locator, name: Name) =>
  within.getByRole('button', { name, exact: true })

/** That of the popup or dialog on top, where the page below it has one of that name, too. */
export const topButton = (page: Page, name: Name) => button(page, name).last()

/** The same, by a part of its name. */
export const topButtonWith = (page: Page, name: Name) => page.getByRole('button', { name }).last()

export const field = (within: Page | Locator, name: Name) =>
  within.getByRole('textbox', { name, exact: true })

export const fieldWith = (page: Page, name: Name) => page.getByRole('textbox', { name })

export const tab = (page: Page, name: Name) => page.getByRole('tab', { name }).last()

export const menuItem = (page: Page, name: Name) => page.getByRole('menuitem', { name })

export const heading = (page: Page, name: Name) => page.getByRole('heading', { name, exact: true })

/** The selector of the page, popup or dialog that takes the taps. */
export const inFront = '.layer:not([data-covered], [inert])'
