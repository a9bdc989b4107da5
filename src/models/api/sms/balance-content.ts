/*
 * Covers buying messages: the balance, the packs on offer and the order for one of them. The order
 * names its pack by nothing but the code, so a pack without a code could not be bought.
 */
import { integer, list, named, record, required, text } from '#/base/records/record'

export const BalanceResponseContent = record({ balance: named('smsbalance', required(integer)) })

/** A pack of messages that is on offer. */
const SuiteListItem = record({
  code: required(integer),
  name: text,
  /** Whole yuan. */
  price: required(integer),
  quantity: named('num', integer),
})

export const SuiteListResponseContent = record({
  total: integer,
  list: required(list(SuiteListItem)),
})

export const PreorderRequestContent = record({ code: required(integer) })
