import { flag, named, record, required, text } from '#/base/records/record'
import { ids } from '#/base/records/record-kinds'

const members = {
  name: named('accountname', text),
  enabled: named('status', flag),
  qrcodeImage: named('qrcode', text),
}

export const NewAccountRequestContent = record({ ...members, storeIds: named('storelist', ids) })

/** What is left out stays as it is. */
export const UpdateAccountRequestContent = record({
  code: named('accountcode', required(text)),
  ...members,
  /** Whether the stores are replaced, since an empty list of them is not sent. */
  replacesStores: named('bindstore', required(flag)),
  storeIds: named('storelist', ids),
})
