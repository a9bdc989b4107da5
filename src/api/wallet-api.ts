import {
  AccountListResponseContent,
  RecordListRequestContent,
  RecordListResponseContent,
  WalletResponseContent,
  WithdrawRequestContent,
} from '#/models/api/wallet/wallet-content'
import { NewCashOutAccount } from '#/models/money/cash-out-account'
import { endpoint, NoContent } from './client/endpoint'

/** The money that the service holds for the agency. */
export const walletApi = {
  wallet: endpoint('finance/zoboaccount', NoContent, WalletResponseContent),
  records: endpoint('finance/zobopaylist', RecordListRequestContent, RecordListResponseContent),
  accounts: endpoint('finance/cashoutaccountlist', NoContent, AccountListResponseContent),
  newAccount: endpoint('finance/cashoutaccountadd', NewCashOutAccount, NoContent, {
    changes: ['cashOutAccounts'],
  }),
  withdraw: endpoint('finance/cashout', WithdrawRequestContent, NoContent, {
    changes: ['finances'],
  }),
}
