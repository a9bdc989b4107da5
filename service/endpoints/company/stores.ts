/*
 * Serves the stores of a company, with a head count for each. Listing and showing are open to any
 * session; adding and updating call requireAdministrator first.
 */
import { nextNumber } from '../../base/memory'
import { paged } from '../../base/paging'
import { requireAdministrator } from '../../data/company/rights'
import { staffOf, staffStatuses } from '../../data/company/staff'
import { newStore, type Store, storeOf, stores } from '../../data/company/stores'
import type { Endpoints, Session } from '../../endpoint'

/**
 * The head count is worked out anew on each listing and skips staff who have left, while disabled
 * ones still count.
 */
export const endpoints: Endpoints<Session> = {
  'company/storelist': (_, session) =>
    paged(
      stores(session).map(({ id, storename, address, defaultstore }) => ({
        id,
        storename,
        address,
        defaultstore,
        usercount: staffOf(session).filter(
          user => user.storeid === id && user.status !== staffStatuses.left,
        ).length,
      })),
    ),

  'company/storeinfo': ({ id }: { id: number }, session) => storeOf(session, id),

  'company/storeadd': (request: Partial<Store>, session) => {
    requireAdministrator(session)
    // The later spread wins, so newStore's blanks remain only where the request sends nothing.
    stores(session).push({ ...newStore(nextNumber(), '', ''), ...request })
    return {}
  },

  'company/storeupdateinfo': (request: Partial<Store> & { id: number }, session) => {
    requireAdministrator(session)
    // Assigns onto the found record itself, leaving unsent fields alone.
    Object.assign(storeOf(session, request.id), request)
    return {}
  },
}
