import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/settings': Route
    '/settings/staff': Route
    '/settings/store': Route
    '/settings/company': Route
    /** The accounts that customers pay into. */
    '/settings/accounts': Route
    '/settings/profile': Route
    '/settings/password': Route
    '/aboutus': Route
    '/settings/wxshare': Route
    '/settings/phonelogs': Route
    /** A service worker, or somebody in the office. */
    '/settings/staff/new': Route<{ isWorker: boolean }>
    '/settings/staff/edit': Route<{ unicode: string; isWorker: boolean }>
    '/settings/staff/logins': Route<{ unicode: string }>
    '/settings/store/new': Route<undefined>
    '/settings/store/edit': Route<{ id: number }>
  }
}

export const routes = {
  '/settings': () => import('./settings-route').then(m => m.SettingsRoute),
  '/aboutus': () => import('./about-us-route').then(m => m.AboutUsRoute),
  '/settings/profile': () => import('./own/profile-route').then(m => m.ProfileRoute),
  '/settings/password': () =>
    import('./own/modify-password-route').then(m => m.ModifyPasswordRoute),
  '/settings/company': () =>
    import('./company/company-settings-route').then(m => m.CompanySettingsRoute),
  '/settings/wxshare': () =>
    import('./company/wx-share-settings-route').then(m => m.WXShareSettingsRoute),
  '/settings/phonelogs': () =>
    import('./company/view-phone-logs-route').then(m => m.ViewPhoneLogsRoute),
  '/settings/staff': () => import('./staff/staff-settings-route').then(m => m.StaffSettingsRoute),
  '/settings/staff/new': () => import('./staff/staff-editor').then(m => m.NewStaffRoute),
  '/settings/staff/edit': () => import('./staff/staff-editor').then(m => m.EditStaffRoute),
  '/settings/staff/logins': () => import('./staff/login-logs').then(m => m.LoginLogRoute),
  '/settings/accounts': () =>
    import('./accounts/account-settings-route').then(m => m.AccountSettingsRoute),
  '/settings/store': () => import('./stores/store-settings-route').then(m => m.StoreSettingsRoute),
  '/settings/store/new': () => import('./stores/store-editor').then(m => m.NewStoreRoute),
  '/settings/store/edit': () => import('./stores/store-editor').then(m => m.EditStoreRoute),
} satisfies Partial<RouteTable>
