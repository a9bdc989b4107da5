/*
 * Lists the accounts through which a company takes and pays money, and picks those a store can
 * use. Bookings refer to an account by its `accountcode`.
 */
import { companyCollection, type Owner } from '../../base/memory'
import { stores } from '../company/stores'

export type Account = {
  accountcode: string
  accountname: string
  /** Path of the picture with the payment code. */
  qrcode: string
  status: number
  /**
   * With 1 the books keep a single balance for the whole company; with 0 each store has its own.
   */
  syspay: number
  sysdata: number
  /** The stores in which it is used. */
  storeids: number[]
}

/**
 * Codes follow the position in the list, the second row being A1002, so a row inserted above
 * others changes their codes. A picture goes with names that end in 收款码.
 */
export const accounts = companyCollection<Account[]>(owner => {
  const all = stores(owner).map(store => store.id)
  return [
    { accountname: '平台收款码', status: 1, syspay: 1, sysdata: 1, storeids: all },
    { accountname: '现金', status: 1, syspay: 0, sysdata: 1, storeids: all },
    { accountname: '微信收款码', status: 1, syspay: 0, sysdata: 0, storeids: all },
    { accountname: '支付宝收款码', status: 1, syspay: 0, sysdata: 0, storeids: all.slice(0, 2) },
    { accountname: '银行对公', status: 1, syspay: 0, sysdata: 0, storeids: all.slice(0, 1) },
    { accountname: '旧收款码', status: 0, syspay: 0, sysdata: 0, storeids: all },
  ].map((account, index) => ({
    ...account,
    accountcode: `A${1001 + index}`,
    qrcode: account.accountname.endsWith('收款码') ? `codes/A${1001 + index}.svg` : '',
  }))
})

/** Those that are switched on and used there. */
export const accountsOfStore = (owner: Owner, storeid: number) =>
  accounts(owner).filter(account => account.status && account.storeids.includes(storeid))
