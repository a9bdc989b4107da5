import {
  defaultAllowedOrigins,
  type Plugin,
  type PreviewServer,
  runnerImport,
  type ViteDevServer,
} from 'vite'

const accounts = `
  演示账号（密码都是 123456）
  13800000001  管理员    和悦家政，三家门店
  13800000002  店长      和悦家政，可进入两家门店
  13800000003  员工      和悦家政，可进入一家门店
  13800000004  管理员    净安保洁，一家门店
`

const ownAddresses = /^\/(api|service|store|files|html|index|pdfviewer|statics|webapp)\//

type Http = typeof import('./http')

/**
 * Runs the stand-in for the central service inside Vite's own dev and preview servers. The dev
 * server takes over each change without a restart.
 */
export function localService({ signingKey }: { signingKey: string }): Plugin {
  const attach = (server: ViteDevServer | PreviewServer, load: () => Promise<Http>) => {
    server.middlewares.use((request, response, next) => {
      if (!ownAddresses.test(request.url ?? '')) return next()
      load()
        .then(http => http.handle(request, response, signingKey))
        .catch(next)
    })
    const { printUrls } = server
    server.printUrls = () => {
      printUrls()
      server.config.logger.info(accounts)
    }
  }
  // The service answers questions about cross-origin calls itself: any page may call it.
  const cors = { origin: defaultAllowedOrigins, preflightContinue: true }
  return {
    name: 'local-service',
    config: () => ({ server: { cors }, preview: { cors } }),
    configureServer(server) {
      const load = () => server.ssrLoadModule('/service/http.ts') as Promise<Http>
      attach(server, load)
      // Loading can take longer than the first sign-in waits. Vite prints a failure by itself.
      server.httpServer?.once('listening', () => load().catch(() => {}))
    },
    configurePreviewServer(server) {
      const loaded = runnerImport<Http>('./service/http.ts')
      attach(server, async () => (await loaded).module)
    },
  }
}
