import {
  NewRevisitRequestContent,
  RevisitListRequestContent,
  RevisitListResponseContent,
  UnrevisitListRequestContent,
  UnrevisitListResponseContent,
} from '#/models/api/revisit/revisit-content'
import { endpoint, NoContent } from './client/endpoint'

const due = (path: string) =>
  endpoint(path, UnrevisitListRequestContent, UnrevisitListResponseContent)

/** Asking aunties and customers how it goes, once a service has begun. */
export const revisitApi = {
  auntieUnrevisits: due('returnvisit/auntiewaitlist'),
  customerUnrevisits: due('returnvisit/customerwaitlist'),
  revisits: endpoint(
    'returnvisit/returnlist',
    RevisitListRequestContent,
    RevisitListResponseContent,
  ),
  newRevisit: endpoint('returnvisit/saveinfo', NewRevisitRequestContent, NoContent, {
    changes: ['revisits'],
  }),
}
