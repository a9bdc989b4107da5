import { flag, integer, list, record, required, text } from '#/base/records/record'
import { accountNumber, looseInteger, seconds } from '#/base/records/record-kinds'

export const UpdateProfileRequestContent = record({
  nickname: text,
  mobile: accountNumber,
  avatar: text,
  qrcode: text,
})

export const UpdateProfileResponseContent = record({ avatar: text, qrcode: text })

/** A single 0 stands for every store. */
export const AccessStoresResponseContent = record({ storelist: list(integer) })

export const SwitchStoreRequestContent = record({ storeid: integer })

/** Without `unicode` the signed-in user's own log. */
export const LoginLogListRequestContent = record({
  unicode: text,
  page: required(integer),
  limit: required(integer),
})

const LoginLogItem = record({ brand: text, city: text, ip: text, createtime: seconds })

export const LoginLogListResponseContent = record({
  total: integer,
  list: list(LoginLogItem),
})

export const CheckUpdateResponseContent = record({
  update: flag,
  enforce: flag,
  curversion: text,
  newversion: text,
  downloadurl: text,
  packagesize: looseInteger,
  upgradetext: text,
  createtime: seconds,
})

export const ServiceCenterResponseContent = record({
  nickname: text,
  qrcode: text,
  avatar: text,
  jobnumber: text,
  mobile: text,
})
