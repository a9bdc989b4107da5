import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/microsite': Route
    /** Its editors, which the company's settings open. */
    '/microsite/advertisements': Route
    '/microsite/advertisements2': Route
    '/microsite/about': Route
  }
}

export const routes = {
  '/microsite': () => import('./microsite-route').then(m => m.MicrositeRoute),
  '/microsite/advertisements': () =>
    import('./advertisements/adv-settings-route').then(m => m.MicroSiteAdvSettingsRoute),
  '/microsite/advertisements2': () =>
    import('./advertisements/adv2-settings-route').then(m => m.MicroSiteAdv2SettingsRoute),
  '/microsite/about': () => import('./about/about-page-route').then(m => m.MicroSiteAboutPageRoute),
} satisfies Partial<RouteTable>
