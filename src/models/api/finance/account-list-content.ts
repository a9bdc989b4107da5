import { flag, integer, list, record, text } from '#/base/record'

const accountMembers = {
  accountcode: text,
  accountname: text,
  qrcode: text,
  qrcodeshow: text,
  status: flag,
  syspay: flag,
  sysdata: flag,
}

export const AccountListResponseContent = record({
  list: list(
    record({
      ...accountMembers,
      /** Every store of the company, and whether the account is used there. */
      storelist: list(record({ companystoreid: integer, storename: text, status: flag })),
    }),
  ),
})

export const StoreAccountListRequestContent = record({ storeid: integer })

export const StoreAccountListResponseContent = record({ list: list(record(accountMembers)) })
