import { named, record, required, text, type ValueOf, withDefault } from '#/base/records/record'

/** Leave to put a file into the object store; it lasts a short while. */
export const OssSignatureResponseContent = record({
  bucket: required(text),
  host: required(text),
  accessId: named('accessid', required(text)),
  policy: required(text),
  signature: required(text),
  callbackUrl: withDefault(text, ''),
  /** Stands first in the key of every object. */
  dir: withDefault(text, ''),
})
export type OssSignatureResponseContent = ValueOf<typeof OssSignatureResponseContent>
