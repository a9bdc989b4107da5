import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'

/** What Chromium 92 or Safari 15 lack, the compiler allows, and the build cannot make up for. */
const missing: [instead: string, pattern: RegExp][] = [
  ['a spread', /\bstructuredClone\(/],
  ['crypto.getRandomValues', /\brandomUUID\(/],
  ['an AbortController', /AbortSignal\.(timeout|any)\(|\.throwIfAborted\(/],
  ['new URL, or httpAddress', /\bURL\.(canParse|parse)\(/],
  ['a group in place of looking behind', /\(\?<[=!]/],
  ['whenIdle', /\brequestIdleCallback\(/],
  ['arcTo', /\.roundRect\(/],
  ['the page stack', /<dialog\b|\bpopover(Target)?=|\.showPicker\(|\.startViewTransition\(/],
  ['a timer after the last scroll event', /\bonScrollEnd=/],
  ['[...text]', /Intl\.Segmenter/],
  ['a submit button', /\.requestSubmit\(/],
  ['a grid of its own', /\bsubgrid\b/],
  ['the text itself, unseen, to make room', /\bfield-sizing\b/],
  ['a percentage or a measured height', /\dcq[hb]\b/],
  ['vh in a style attribute', /(?<!\[[^\s\]]*)(?<![\w-])\d+[dsl]vh\b/],
  ['translucent() or a class such as bg-accent/10 in a style attribute', /(?<![[_])\bcolor-mix\(/],
  [
    'transform in a style attribute',
    /\.style\.(translate|rotate|scale)\b|\b(translate|rotate): [`']/,
  ],
]

/** The build mends style sheets, but not what scripts write. */
const onlyInScripts = (instead: string) => instead.includes('style attribute')

const lines = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter(file => /(?<!\.test)\.(tsx?|css)$/.test(file))
  .flatMap(file =>
    readFileSync(`src/${file}`, 'utf8')
      .split('\n')
      .map((text, index) => ({ file, text, number: index + 1 })),
  )

test('the app uses nothing that the web views of old phones lack', () => {
  const faults = missing.flatMap(([instead, pattern]) =>
    lines
      .filter(({ file }) => !(onlyInScripts(instead) && file.endsWith('.css')))
      .filter(({ text }) => pattern.test(text))
      .map(({ file, number }) => `src/${file}:${number} fails on old phones: take ${instead}`),
  )
  expect(faults).toEqual([])
})
