import {
  AccountListResponseContent,
  RecordListRequestContent,
  RecordListResponseContent,
  WalletResponseContent,
  WithdrawRequestContent,
} from '#/models/api/wallet/wallet-content'
import { NewCashOutAccount } from '#/models/money/cash-out-account'
import { NoContent, question, save } from './client/endpoint'

/** The money that the service holds for the agency. */
export const walletApi = {
  wallet: question('finance/zoboaccount', NoContent, WalletResponseContent),
  records: question('finance/zobopaylist', RecordListRequestContent, RecordListResponseContent),
  accounts: question('finance/cashoutaccountlist', NoContent, AccountListResponseContent),
  newAccount: save('finance/cashoutaccountadd', NewCashOutAccount, NoContent, ['cashOutAccounts']),
  withdraw: save('finance/cashout', WithdrawRequestContent, NoContent, ['finances']),
}
