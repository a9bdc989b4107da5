import type { RouteTable } from '#/common/navigation/navigator'
import { EntranceRoute } from './account/entrance-route'

/** Which screen a name opens. Each is loaded when it is opened, but for the first of all. */
export const routeTable: RouteTable = {
  '/entrance': async () => EntranceRoute,
  '/login': () => import('./account/login-route').then(m => m.LoginRoute),
  '/register': () => import('./account/register-route').then(m => m.RegisterRoute),
  '/forget': () => import('./account/forget-route').then(m => m.ForgetRoute),
  '/privacy': () => import('./account/privacy-route').then(m => m.PrivacyRoute),
  '/home': () => import('./home/home-route').then(m => m.HomeRoute),
  '/messages': () => import('./messages/messages-route').then(m => m.MessagesRoute),
  '/all': () => import('./home/all-route').then(m => m.AllRoute),
  '/aunties': () => import('./aunties/aunties-route').then(m => m.AuntiesRoute),
  '/aunties/births': () => import('./aunties/auntie-births-route').then(m => m.AuntieBirthsRoute),
  '/aunties/bannedlist': () =>
    import('./aunties/auntie-banned-list-route').then(m => m.AuntieBannedListRoute),
  '/aunties/todayduty': () =>
    import('./aunties/auntie-today-duty-route').then(m => m.AuntieTodayDutyRoute),
}
