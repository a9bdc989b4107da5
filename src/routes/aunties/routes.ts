import type { RouteTable } from '#/common/navigation/route-types'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/aunties': Route
    /** Gives her `unicode`. */
    '/aunties/new': Route<undefined, string>
    '/aunties/edit': Route<{ unicode: string; index: number }>
    '/aunties/resume': Route<{ unicode: string }>
    '/aunties/exam': Route
    '/aunties/todayduty': Route
    '/aunties/births': Route
    '/aunties/bannedlist': Route
    '/aunties/credits': Route
  }
}

export const routes: RouteTable = {
  '/aunties': () => import('./aunties-route').then(m => m.AuntiesRoute),
  '/aunties/new': () => import('./editor/new-auntie-route').then(m => m.NewAuntieRoute),
  '/aunties/edit': () => import('./editor/edit-auntie-route').then(m => m.EditAuntieRoute),
  '/aunties/todayduty': () => import('./auntie-today-duty-route').then(m => m.AuntieTodayDutyRoute),
  '/aunties/births': () => import('./auntie-births-route').then(m => m.AuntieBirthsRoute),
  '/aunties/bannedlist': () =>
    import('./auntie-banned-list-route').then(m => m.AuntieBannedListRoute),
}
