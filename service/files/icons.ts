import { createRequire } from 'node:module'

const require = createRequire(import.meta.url)

/** The shapes of a small coloured drawing, 32 wide and high. */
export const icon = (name: string): string | undefined =>
  require('@iconify-json/fluent-emoji-flat/icons.json').icons[name]?.body
