import type { RouteTable } from '#/common/navigation/route-types'
import { EntranceRoute } from './entrance-route'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/entrance': Route
    '/login': Route
    /** It and the next one give the number that can sign in now. */
    '/register': Route<undefined, string>
    '/forget': Route<{ mobile?: string } | undefined, string>
    '/privacy': Route
  }
}

export const routes = {
  '/entrance': async () => EntranceRoute,
  '/login': () => import('./login-route').then(m => m.LoginRoute),
  '/register': () => import('./register-route').then(m => m.RegisterRoute),
  '/forget': () => import('./forget-route').then(m => m.ForgetRoute),
  '/privacy': () => import('./privacy-route').then(m => m.PrivacyRoute),
} satisfies Partial<RouteTable>
