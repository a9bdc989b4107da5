import { record, text, type ValueOf } from '#/base/records/record'
import { looseInteger } from '#/base/records/record-kinds'

/** An order that the service has signed for WeChat Pay. */
export const WeChatPayData = record({
  appid: text,
  partnerid: text,
  prepayid: text,
  package: text,
  noncestr: text,
  timestamp: looseInteger,
  sign: text,
  signtype: text,
  extdata: text,
})
export type WeChatPayData = ValueOf<typeof WeChatPayData>
