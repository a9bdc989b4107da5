/*
 * Reads the signed order under the service's lower-case keys and gives its fields camel-case
 * names. The values must be passed on unchanged, because the signature was made over them.
 */
import { named, record, text, type ValueOf } from '#/base/records/record'
import { looseInteger } from '#/base/records/record-kinds'

/** An order that the service has signed for WeChat Pay. */
export const WeChatPayData = record({
  appId: named('appid', text),
  partnerId: named('partnerid', text),
  prepayId: named('prepayid', text),
  package: text,
  nonceStr: named('noncestr', text),
  timeStamp: named('timestamp', looseInteger),
  sign: text,
  signType: named('signtype', text),
  extData: named('extdata', text),
})
export type WeChatPayData = ValueOf<typeof WeChatPayData>
