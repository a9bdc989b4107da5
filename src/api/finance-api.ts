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
import { NoContent, question, save, setting } from './client/endpoint'

/** What the company receives and pays. */
export const financeApi = {
  accounts: question('finance/accountlist', NoContent, AccountListResponseContent),
  newAccount: save('finance/accountadd', NewAccountRequestContent, NoContent, ['accounts']),
  updateAccount: setting('finance/accountsave', UpdateAccountRequestContent, ['accounts']),
  /** The accounts that are used in a store. */
  storeAccounts: question(
    'finance/accountliststore',
    StoreAccountListRequestContent,
    StoreAccountListResponseContent,
  ),
  subjects: question('finance/typelist', NoContent, SubjectListResponseContent),
  newSubject: save('finance/typeadd', NewSubjectRequestContent, NewSubjectResponseContent, [
    'subjects',
  ]),
  /** Books a receipt or a payment. */
  pay: save('finance/pay', PayRequestContent, NoContent, ['finances'], { foundIn: '门店流水' }),
  /** The ledger of the store, or of one customer or auntie. */
  records: question('finance/paylist', RecordListRequestContent, RecordListResponseContent),
}
