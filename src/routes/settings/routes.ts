import type { RouteTable } from '#/common/navigation/route-types'
import { rights } from '#/common/session/rights'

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
    '/settings/store/new': Route<undefined, true>
    '/settings/store/edit': Route<{ id: number }, true>
  }
}

export const routes: RouteTable = {
  '/settings/accounts': {
    right: rights.manageCompany,
    load: () => import('./accounts/account-settings-route').then(m => m.AccountSettingsRoute),
  },
  '/settings/store': {
    right: rights.manageCompany,
    load: () => import('./stores/store-settings-route').then(m => m.StoreSettingsRoute),
  },
  '/settings/store/new': {
    right: rights.manageCompany,
    load: () => import('./stores/store-editor').then(m => m.NewStoreRoute),
  },
  '/settings/store/edit': {
    right: rights.manageCompany,
    load: () => import('./stores/store-editor').then(m => m.EditStoreRoute),
  },
}
