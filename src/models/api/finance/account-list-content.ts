import {
  flag,
  integer,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'

const accountMembers = {
  code: named('accountcode', required(text)),
  name: named('accountname', text),
  qrcodeImagePath: named('qrcode', text),
  qrcodeImageUrl: named('qrcodeshow', text),
  enabled: named('status', withDefault(flag, false)),
  systemCode: named('sysdata', flag),
}

const AccountStoreItem = record({
  id: named('companystoreid', required(integer)),
  name: named('storename', text),
  enabled: named('status', flag),
})

const AccountListItem = record({
  ...accountMembers,
  /** Every store of the company, and whether the account is used there. */
  stores: named('storelist', withDefault(list(AccountStoreItem), [])),
})
export type AccountListItem = ValueOf<typeof AccountListItem>

export const AccountListResponseContent = record({ list: list(AccountListItem) })

export const StoreAccountListRequestContent = record({ storeId: named('storeid', integer) })

export const StoreAccountListResponseContent = record({ list: list(record(accountMembers)) })
