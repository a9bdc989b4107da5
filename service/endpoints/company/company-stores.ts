/*
 * Lists, shows, adds and edits the stores that a session can see. Reading needs no special right,
 * while both writes call requireAdministrator before they touch any record.
 */
import { nextNumber } from '../../base/memory'
import { staffOf } from '../../data/company/staff'
import { newStore, type Store, stores } from '../../data/company/stores'
import { type Endpoints, find, paged, requireAdministrator, type Session } from '../../endpoint'

/**
 * A missing id ends in the message given here, for reading and for updating alike.
 */
const storeOf = (session: Session, id: number) =>
  find(stores(session), store => store.id === id, '门店不存在')

export const endpoints: Endpoints<Session> = {
  'company/storelist': (_, session) =>
    paged(
      stores(session).map(({ id, storename, address, defaultstore }) => ({
        id,
        storename,
        address,
        defaultstore,
        usercount: staffOf(session).filter(user => user.storeid === id && user.status !== 2).length,
      })),
    ),

  'company/storeinfo': ({ id }: { id: number }, session) => storeOf(session, id),

  'company/storeadd': (request: Partial<Store>, session) => {
    requireAdministrator(session)
    // Defaults come first in the spread, so fields sent with the request replace the blanks.
    stores(session).push({ ...newStore(nextNumber(), '', ''), ...request })
    return {}
  },

  'company/storeupdateinfo': (request: Partial<Store> & { id: number }, session) => {
    requireAdministrator(session)
    // The record is changed in place, and fields that were not sent keep their values.
    Object.assign(storeOf(session, request.id), request)
    return {}
  },
}
