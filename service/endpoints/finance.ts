/*
 * Gives read-only views of the payment accounts and the booking subjects. An account's storeids
 * stay inside: the full list turns them into one entry per store with status 1 or 0, and the list
 * for one store falls back to the user's own store when none is asked for.
 */
import { type Account, accounts, accountsOfStore } from '../data/accounts'
import { stores } from '../data/stores'
import { subjects } from '../data/subjects'
import { type Endpoints, paged, type Session } from '../endpoint'

const shown = ({ storeids: _, ...account }: Account, { file }: Session) => ({
  ...account,
  qrcodeshow: file(account.qrcode),
})

export const endpoints: Endpoints<Session> = {
  'finance/accountlist': (_, session) =>
    paged(
      accounts(session).map(account => ({
        ...shown(account, session),
        storelist: stores(session).map(store => ({
          companystoreid: store.id,
          storename: store.storename,
          status: account.storeids.includes(store.id) ? 1 : 0,
        })),
      })),
    ),

  'finance/accountliststore': ({ storeid }: { storeid?: number }, session) =>
    paged(
      accountsOfStore(session, storeid ?? session.user.storeid).map(account =>
        shown(account, session),
      ),
    ),

  'finance/typelist': (_, session) => paged(subjects(session)),
}
