import { auntieApi } from '#/api/auntie-api'
import type {
  IdentityInquireResponseContent,
  LaolaiInquireResponseContent,
} from '#/models/api/auntie/inquiry-content'

export interface InquireResult {
  identity: IdentityInquireResponseContent
  /** The courts are only asked about somebody who is who she says. */
  laolai?: LaolaiInquireResponseContent
}

export async function inquire(unicode: string, isAutomatic: boolean): Promise<InquireResult> {
  const request = { unicode, userType: 1, isAutomatic }
  const identity = await auntieApi.identityInquire(request)
  if (identity.cardIdStatus !== 1) return { identity }
  return { identity, laolai: await auntieApi.laolaiInquire(request) }
}
