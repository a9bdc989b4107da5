import type { RouteTable } from '#/common/navigation/route-types'
import type { Auntie } from '#/models/aunties/auntie'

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
    /** Without an auntie the user picks one. */
    '/aunties/credits': Route<{ auntie: Auntie } | undefined>
  }
}

export const routes = {
  '/aunties': () => import('./aunties-route').then(m => m.AuntiesRoute),
  '/aunties/new': () => import('./editor/new-auntie-route').then(m => m.NewAuntieRoute),
  '/aunties/edit': () => import('./editor/edit-auntie-route').then(m => m.EditAuntieRoute),
  '/aunties/resume': () => import('./resume/auntie-resume-route').then(m => m.AuntieResumeRoute),
  '/aunties/exam': () => import('./exams/auntie-exams-route').then(m => m.AuntieExamsRoute),
  '/aunties/credits': () =>
    import('./credits/auntie-credits-route').then(m => m.AuntieCreditsRoute),
  '/aunties/todayduty': () => import('./auntie-today-duty-route').then(m => m.AuntieTodayDutyRoute),
  '/aunties/births': () => import('./auntie-births-route').then(m => m.AuntieBirthsRoute),
  '/aunties/bannedlist': () =>
    import('./auntie-banned-list-route').then(m => m.AuntieBannedListRoute),
} satisfies Partial<RouteTable>
