import type { OssSignatureResponseContent } from '#/models/api/common/oss-signature-content'
import { HttpStatusCodeException, TransportError } from './client/api-exceptions'
import { send, silenceTimeout } from './client/send'

/** The store has an object of that key, and replaces none. */
export class ObjectExistsError extends TransportError {
  constructor() {
    super('status', 'Http status error [409]')
  }
}

interface Upload {
  file: File
  serverKey: string
  signature: OssSignatureResponseContent
  onSendProgress: (sent: number, total: number) => void
  /** For developers: sends without TLS, and logs the answer. */
  isDebug: boolean
}

/** Files never pass through the service: they go straight to Alibaba Cloud's object store. */
export async function uploadObject({
  file,
  serverKey,
  signature,
  onSendProgress,
  isDebug,
}: Upload) {
  const form = new FormData()
  form.append('OSSAccessKeyId', signature.accessId)
  form.append('policy', signature.policy)
  form.append('Signature', signature.signature)
  form.append('callback', signature.callbackUrl)
  form.append('key', serverKey)
  // The store reads no field behind the file.
  form.append('file', file)

  const address = storeAddress(signature, isDebug ? 'http' : 'https')
  const { status, statusText, text } = await send({
    address,
    headers: { 'x-oss-forbid-overwrite': 'true' },
    body: form,
    onProgress: onSendProgress,
    // What has been handed over may still be on its way, and the store asks the service before it answers.
    answerWithin: silenceTimeout,
  })
  if (isDebug) console.debug(address, status, text)

  if ([200, 201, 204].includes(status)) return
  if (status === 409) throw new ObjectExistsError()
  if (status < 200 || status > 299) {
    throw new TransportError('status', `Http status error [${status}]`)
  }
  throw new HttpStatusCodeException(status, `上传失败! ${statusText}`)
}

function storeAddress({ bucket, host }: OssSignatureResponseContent, scheme: string) {
  // A store without a domain for each bucket, as that of the local service, names its whole address.
  return host.includes('://') ? host : `${scheme}://${bucket}.${host}/`
}
