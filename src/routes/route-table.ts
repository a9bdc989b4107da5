import type { RouteTable } from '#/common/navigation/route-types'

const domains = import.meta.glob<RouteTable>(['./*/routes.ts', '!./account/routes.ts'], {
  import: 'routes',
  eager: true,
})

/** The screens of all domains but the account's, which the start brings along. */
export const routeTable: RouteTable = Object.assign({}, ...Object.values(domains))
