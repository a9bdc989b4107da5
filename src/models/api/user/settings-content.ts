/*
 * Describes what the settings send and get: profile, stores, login log, app updates and the
 * service centre. `named` gives the key that the service uses where it differs from the property,
 * so a renamed property needs its old key kept there.
 */
import { flag, integer, list, named, record, required, text } from '#/base/records/record'
import { accountNumber, looseInteger, seconds } from '#/base/records/record-kinds'

export const UpdateProfileRequestContent = record({
  nickname: text,
  mobile: accountNumber,
  avatar: text,
  qrcode: text,
})

export const UpdateProfileResponseContent = record({ avatar: text, qrcode: text })

/** A single 0 stands for every store. */
export const AccessStoresResponseContent = record({ storeIds: named('storelist', list(integer)) })

export const SwitchStoreRequestContent = record({ storeId: named('storeid', integer) })

/** Without `unicode` the signed-in user's own log. */
export const LoginLogListRequestContent = record({
  unicode: text,
  page: required(integer),
  limit: required(integer),
})

/**
 * None of these is `required`, so an entry may come without a city or a time.
 */
const LoginLogItem = record({
  brand: text,
  city: text,
  ip: text,
  time: named('createtime', seconds),
})

export const LoginLogListResponseContent = record({
  total: integer,
  list: list(LoginLogItem),
})

/**
 * `update` and `enforce` are flags apart from each other, and the address to download from is not
 * `required`.
 */
export const CheckUpdateResponseContent = record({
  update: flag,
  enforce: flag,
  currentVersion: named('curversion', text),
  newVersion: named('newversion', text),
  downloadUrl: named('downloadurl', text),
  packageSize: named('packagesize', looseInteger),
  upgradeText: named('upgradetext', text),
  time: named('createtime', seconds),
})

export const ServiceCenterResponseContent = record({
  nickname: text,
  qrcode: text,
  avatar: text,
  jobNumber: named('jobnumber', text),
  mobile: text,
})
