import {
  AccountListResponseContent,
  StoreAccountListRequestContent,
  StoreAccountListResponseContent,
} from '#/models/api/finance/account-list-content'
import {
  NewSubjectRequestContent,
  NewSubjectResponseContent,
} from '#/models/api/finance/new-subject-content'
import { PayRequestContent } from '#/models/api/finance/pay-content'
import {
  RecordListRequestContent,
  RecordListResponseContent,
} from '#/models/api/finance/records-content'
import {
  NewAccountRequestContent,
  UpdateAccountRequestContent,
} from '#/models/api/finance/save-account-content'
import { SubjectListResponseContent } from '#/models/api/finance/subject-list-content'
import { endpoint, NoContent } from './client/endpoint'

/** What the company receives and pays. */
export const financeApi = {
  accounts: endpoint('finance/accountlist', NoContent, AccountListResponseContent),
  newAccount: endpoint('finance/accountadd', NewAccountRequestContent, NoContent, {
    changes: ['accounts'],
  }),
  updateAccount: endpoint('finance/accountsave', UpdateAccountRequestContent, NoContent, {
    changes: ['accounts'],
  }),
  /** The accounts that are used in a store. */
  storeAccounts: endpoint(
    'finance/accountliststore',
    StoreAccountListRequestContent,
    StoreAccountListResponseContent,
  ),
  subjects: endpoint('finance/typelist', NoContent, SubjectListResponseContent),
  newSubject: endpoint('finance/typeadd', NewSubjectRequestContent, NewSubjectResponseContent, {
    changes: ['subjects'],
  }),
  /** Books a receipt or a payment. */
  pay: endpoint('finance/pay', PayRequestContent, NoContent, { changes: ['finances'] }),
  /** The ledger of the store, or of one customer or auntie. */
  records: endpoint('finance/paylist', RecordListRequestContent, RecordListResponseContent),
}
