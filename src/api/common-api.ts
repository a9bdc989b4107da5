import { OssSignatureResponseContent } from '#/models/api/common/oss-signature-content'
import { endpoint, NoContent } from './client/endpoint'

export const commonApi = {
  ossSignature: endpoint('common/uploadsign', NoContent, OssSignatureResponseContent),
}
