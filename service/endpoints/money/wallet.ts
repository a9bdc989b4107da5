/*
 * Serves the company's wallet: its balance, its entries, the accounts money can be withdrawn to,
 * and the withdrawal itself. Both reading endpoints go through walletEntries, which checks for an
 * administrator before it touches the books; the account and withdrawal endpoints make the same
 * check first. A withdrawal takes its target from the saved accounts and then books an entry, so
 * the next balance is read from the books and not kept here.
 */
import { companyCollection, nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { find, findOrAdd } from '../../base/rows'
import { sizeOf } from '../../data/company/companies'
import { requireAdministrator } from '../../data/company/rights'
import { accounts } from '../../data/money/accounts'
import { book, entriesOf, listedEntry, toCents } from '../../data/money/books'
import type { Endpoints, Session } from '../../endpoint'

/** `type` is 0 for Alipay and 1 for a bank card. */
type NewAccount = { accountname: string; type: number; banktype: string; bankaccount: string }

/**
 * A company whose size has no customers starts with an empty list; others start with one account
 * of each type.
 */
const cashOutAccounts = companyCollection(({ company }) => {
  if (!sizeOf(company).customers) return []
  const accountname = company.companyname
  return [
    {
      accountcode: 'T1001',
      accountname,
      type: 1,
      banktype: '招商银行',
      bankaccount: '6214830200001688',
    },
    { accountcode: 'T1002', accountname, type: 0, banktype: '支付宝', bankaccount: '13800000001' },
  ]
})

function walletEntries(session: Session) {
  requireAdministrator(session)
  return entriesOf(session, entry => entry.isWallet)
}

/**
 * The balance is the one carried by the first wallet entry, so it depends on the order entriesOf
 * returns. Without entries it is 0.
 */
export const endpoints: Endpoints<Session> = {
  'finance/zoboaccount': (_, session) => ({ balance: walletEntries(session)[0]?.balance ?? 0 }),

  'finance/zobopaylist': (request: Paging & { inout?: number; typecode?: string }, session) => {
    // A filter that was not sent is compared with the entry's own value and so drops nothing; a
    // sent 0 still filters, as ?? passes over null and undefined only.
    const entries = walletEntries(session)
      .filter(({ inout }) => inout === (request.inout ?? inout))
      .filter(({ typecode }) => typecode === (request.typecode ?? typecode))
    return paged(entries, request, listedEntry)
  },

  'finance/cashoutaccountlist': (_, session) => {
    requireAdministrator(session)
    return paged(cashOutAccounts(session))
  },

  'finance/cashoutaccountadd': (request: NewAccount, session) => {
    requireAdministrator(session)
    // Name, bank and number decide whether an account is known, while type is not compared.
    // Sending the same account twice therefore answers with the first code.
    const { accountcode } = findOrAdd(
      cashOutAccounts(session),
      ({ accountname, banktype, bankaccount }) =>
        accountname === request.accountname &&
        banktype === request.banktype &&
        bankaccount === request.bankaccount,
      () => ({ ...request, accountcode: `T${nextNumber()}` }),
    )
    return { accountcode }
  },

  'finance/cashout': (request: { accountcode: string; totalmoney: number }, session) => {
    requireAdministrator(session)
    const { banktype, bankaccount } = find(
      cashOutAccounts(session),
      account => account.accountcode === request.accountcode,
      '提现账户不存在',
    )
    // The comment shows just the last four digits, so an account ending in 1688 reads "招商银行 1688".
    book(session, {
      subject: '钱包提现',
      accountcode: find(accounts(session), account => account.syspay === 1).accountcode,
      totalmoney: toCents(request.totalmoney),
      comment: `提现到${banktype} ${bankaccount.slice(-4)}`,
    })
    return {}
  },
}
