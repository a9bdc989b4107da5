/*
 * Lists payment accounts and lets administrators add and change them. Accounts hold the ids of the
 * stores that may use them as numbers, while requests send them as one text, so idsOf converts on
 * the way in. On the way out the full list shows every store with a flag instead of the ids.
 */
import { split } from '../../base/code-lists'
import { nextNumber } from '../../base/memory'
import { paged } from '../../base/paging'
import { find } from '../../base/rows'
import { requireAdministrator } from '../../data/company/rights'
import { stores } from '../../data/company/stores'
import { type Account, accounts, accountsOfStore } from '../../data/money/accounts'
import type { Endpoints, Session } from '../../endpoint'

/** `storelist` names stores as "3,7". */
type AccountRequest = Partial<Pick<Account, 'accountname' | 'status' | 'qrcode'>> & {
  storelist?: string
}

/**
 * "3,7" becomes [3, 7]. They must be numbers, because includes compares them strictly with
 * store.id.
 */
const idsOf = (storelist?: string) => split(storelist).map(Number)

const listed = ({ storeids: _, ...account }: Account, { file }: Session) => ({
  ...account,
  qrcodeshow: file(account.qrcode),
})

export const endpoints: Endpoints<Session> = {
  'finance/accountlist': (_, session) =>
    paged(
      accounts(session).map(account => ({
        ...listed(account, session),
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
        listed(account, session),
      ),
    ),

  'finance/accountadd': ({ storelist, ...request }: AccountRequest, session) => {
    requireAdministrator(session)
    const accountcode = `A${nextNumber()}`
    const blank = { accountname: '', qrcode: '', status: 0, syspay: 0, sysdata: 0 }
    // The order matters: the request fills in over the blanks, and the new code comes after it, so
    // a request cannot choose its own accountcode.
    accounts(session).push({ ...blank, ...request, accountcode, storeids: idsOf(storelist) })
    return { accountcode }
  },

  'finance/accountsave': (
    {
      storelist,
      bindstore,
      ...request
    }: AccountRequest & { accountcode: string; bindstore: number },
    session,
  ) => {
    requireAdministrator(session)
    const account = find(accounts(session), row => row.accountcode === request.accountcode)
    // The stores change only when bindstore is set, and then storelist replaces the whole set: an
    // account of stores 3 and 7 saved with "7" keeps just 7. Otherwise storelist is ignored.
    Object.assign(account, request, bindstore ? { storeids: idsOf(storelist) } : {})
    return {}
  },
}
