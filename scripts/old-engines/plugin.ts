import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'
import { stylesForOldEngines } from './styles.ts'

/**
 * Phones without Google's store keep the web view that they came with. The app's code is built for
 * Chromium 92 and Safari 15; they get the functions that they lack, and styles of their own.
 */
export function oldEngines(): Plugin {
  return {
    name: 'old-engines',
    config: () => ({ build: { target: ['chrome87', 'safari15'] } }),
    generateBundle: {
      order: 'post',
      async handler(_, bundle) {
        const sheets = Object.values(bundle)
          .flatMap(file => (file.type === 'asset' && file.fileName.endsWith('.css') ? [file] : []))
          .map(({ source }) => Buffer.from(source).toString())
        // As in the app: the screens' own rules come after those of the start.
        const isFirst = (sheet: string) => Number(sheet.includes('@layer'))
        const css = sheets.toSorted((a, b) => isFirst(b) - isFirst(a)).join('\n')
        const source = await stylesForOldEngines(css)
        this.emitFile({ type: 'asset', fileName: 'assets/old-engines.css', source })
        const builtIns = readFileSync('scripts/old-engines/built-ins.js')
        this.emitFile({ type: 'asset', fileName: 'assets/old-engines.js', source: builtIns })
      },
    },
  }
}
