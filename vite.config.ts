import tailwindcss from '@tailwindcss/vite'
import react from '@vitejs/plugin-react'
import icons from 'unplugin-icons/vite'
import { loadEnv } from 'vite'
import { defineConfig } from 'vitest/config'
import { oldEngines } from './scripts/old-engines/plugin.ts'
import { localService } from './service/plugin.ts'

// That of the users, for the local service and the unit tests.
process.env.TZ = 'Asia/Shanghai'

const port = Number(process.env.PORT) || 5173

/** Each icon becomes a component that holds its drawing as one text. */
function compileIcon(svg: string) {
  const viewBox = /viewBox="([^"]*)"/.exec(svg)?.[1]
  const drawing = svg.replace(/^<svg[^>]*>|<\/svg>$/g, '')
  return `import { jsx } from 'react/jsx-runtime'
    const look = ${JSON.stringify({ viewBox, width: '1em', height: '1em', 'aria-hidden': true })}
    const drawing = { __html: ${JSON.stringify(drawing)} }
    export default props => jsx('svg', { ...look, ...props, dangerouslySetInnerHTML: drawing })`
}

export default defineConfig(({ mode }) => ({
  plugins: [
    react({ compiler: true }),
    tailwindcss(),
    icons({ compiler: { compiler: compileIcon, extension: 'js' } }),
    oldEngines(),
    localService({ signingKey: loadEnv(mode, process.cwd()).VITE_SIGNING_KEY ?? '' }),
  ],
  resolve: { tsconfigPaths: true },
  worker: { format: 'es' },
  build: {
    // Only the start would need it, and that comes in one piece.
    modulePreload: { polyfill: false },
    rolldownOptions: {
      output: {
        codeSplitting: {
          // What the first screen needs comes in one piece, the session in a second, the sign-in in a third.
          groups: [
            { name: 'start', tags: ['$initial'] },
            { name: 'session', test: /routes[\\/]account[\\/]enter\.tsx/ },
            { name: 'sign-in', test: /routes[\\/]account[\\/]login-route\.tsx/ },
          ],
        },
      },
    },
  },
  server: { port, strictPort: true },
  preview: { port, strictPort: true },
  test: { include: ['{src,service,scripts}/**/*.test.{ts,tsx}'], testTimeout: 30_000 },
}))
