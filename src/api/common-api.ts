import { OssSignatureResponseContent } from '#/models/api/common/oss-signature-content'
import { NoContent, question } from './client/endpoint'

export const commonApi = {
  ossSignature: question('common/uploadsign', NoContent, OssSignatureResponseContent),
}
