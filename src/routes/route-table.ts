import type { RouteTable } from '#/common/navigation/route-types'
import { routes as account } from './account/routes'
import { routes as articles } from './articles/routes'
import { routes as aunties } from './aunties/routes'
import { routes as boss } from './boss/routes'
import { routes as calendar } from './calendar/routes'
import { routes as certificates } from './certificates/routes'
import { routes as contracts } from './contracts/routes'
import { routes as customers } from './customers/routes'
import { routes as debugging } from './debugger/routes'
import { routes as evaluations } from './evaluations/routes'
import { routes as finances } from './finances/routes'
import { routes as health } from './health/routes'
import { routes as home } from './home/routes'
import { routes as insurances } from './insurances/routes'
import { routes as interviews } from './interviews/routes'
import { routes as messages } from './messages/routes'
import { routes as microsite } from './microsite/routes'
import { routes as orders } from './orders/routes'
import { routes as places } from './places/routes'
import { routes as posters } from './posters/routes'
import { routes as revisits } from './revisits/routes'
import { routes as settings } from './settings/routes'
import { routes as sms } from './sms/routes'
import { routes as trains } from './trains/routes'
import { routes as union } from './union/routes'
import { routes as wallet } from './wallet/routes'

export { mayOpen } from '#/common/session/route-rights'

/** The screens of all domains. A name that has no screen does not compile. */
export const routeTable: RouteTable = {
  ...account,
  ...articles,
  ...aunties,
  ...boss,
  ...calendar,
  ...certificates,
  ...contracts,
  ...customers,
  ...debugging,
  ...evaluations,
  ...finances,
  ...health,
  ...home,
  ...insurances,
  ...interviews,
  ...messages,
  ...microsite,
  ...orders,
  ...places,
  ...posters,
  ...revisits,
  ...settings,
  ...sms,
  ...trains,
  ...union,
  ...wallet,
}
