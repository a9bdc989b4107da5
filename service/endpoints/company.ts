import { users } from '../data/staff'
import { stores } from '../data/stores'
import { type Endpoints, paged, type Session } from '../endpoint'

export const companyEndpoints: Endpoints<Session> = {
  'company/storelist': (_, session) =>
    paged(
      stores(session).map(store => ({
        ...store,
        usercount: users().filter(user => user.storeid === store.id && user.status !== 2).length,
      })),
      {},
    ),
}
