import type { DateRange } from '#/base/date-range'
import type { WorkOrderStatus } from '#/models/statuses'

/** The name of every screen, and what it takes. */
export interface RouteArguments {
  '/entrance': undefined
  '/login': undefined
  '/register': undefined
  '/forget': { mobile?: string } | undefined
  '/privacy': undefined
  '/home': undefined
  '/all': { index: number } | undefined
  '/recommend': undefined
  /** With an `id` that notice is opened. */
  '/messages': { id: number } | undefined
  '/calendar': undefined
  '/debugger': undefined
  '/customers': undefined
  '/customers/new': undefined
  '/customers/births': undefined
  '/customers/complaints': undefined
  '/customers/deails': { unicode: string }
  '/customers/edit': undefined
  '/aunties': undefined
  '/aunties/new': undefined
  '/aunties/edit': { unicode: string; index: number }
  '/aunties/resume': { unicode: string }
  '/aunties/exam': undefined
  '/aunties/todayduty': undefined
  '/aunties/births': undefined
  '/aunties/bannedlist': undefined
  /** `avatar` is the address that shows her photo. */
  '/aunties/banlogs': { unicode: string; name?: string; avatar?: string }
  '/aunties/credits': undefined
  '/contracts': undefined
  '/contracts/new': undefined
  '/contracts/edit': undefined
  '/contracts/details': { unicode: string }
  '/orders':
    | { index: number; workOrders?: { status?: WorkOrderStatus; dateRange?: DateRange } }
    | undefined
  '/orders/new': undefined
  /** A sale order. */
  '/orders/details': { id: string }
  '/interviews': undefined
  '/interviews/room': undefined
  '/evaluations': undefined
  '/revisits/auntie': undefined
  '/revisits/customer': undefined
  '/insurances': { index: number } | undefined
  '/health': undefined
  '/certificates': undefined
  '/sms': undefined
  '/trains': undefined
  '/articles': undefined
  '/posters': undefined
  '/microsite': undefined
  '/union': undefined
  '/finances/pay': undefined
  '/finances/store': undefined
  '/wallet': undefined
  '/boss/statistics': undefined
  '/settings': undefined
  '/settings/staff': undefined
  '/settings/store': undefined
  '/settings/company': undefined
  '/settings/profile': undefined
  '/settings/password': undefined
  '/aboutus': undefined
}
export type RouteName = keyof RouteArguments

/** What a screen gives back when it closes, where it gives anything. */
export interface RouteResults {
  /** The new auntie's `unicode`. */
  '/aunties/new': string
  /** Given after she was deleted. */
  '/aunties/resume': 'delete'
}
