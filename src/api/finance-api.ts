import {
  AccountListResponseContent,
  StoreAccountListRequestContent,
  StoreAccountListResponseContent,
} from '#/models/api/finance/account-list-content'
import { SubjectListResponseContent } from '#/models/api/finance/subject-list-content'
import { endpoint, NoContent } from './endpoint'

/** What the company receives and pays. */
export const financeApi = {
  accounts: endpoint('finance/accountlist', NoContent, AccountListResponseContent),
  /** The accounts that are used in a store. */
  storeAccounts: endpoint(
    'finance/accountliststore',
    StoreAccountListRequestContent,
    StoreAccountListResponseContent,
  ),
  subjects: endpoint('finance/typelist', NoContent, SubjectListResponseContent),
}
