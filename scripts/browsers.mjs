import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

export const onPath = command =>
  process.env.PATH.split(delimiter)
    .map(folder => join(folder, command))
    .find(existsSync)

/** The browser of flows and bench. A whole Chromium spends a quarter of its time on its own window. */
export const findChromium = () =>
  process.env.CHROMIUM ?? onPath('chromium-headless-shell') ?? onPath('chromium')

/** Drives the engine that all browsers on iPhones have; it needs a screen, if only a made-up one. */
export const hasWebKit = () => onPath('WebKitWebDriver') && onPath('Xvfb')
