import {
  NewRevisitRequestContent,
  RevisitListRequestContent,
  RevisitListResponseContent,
  UnrevisitListRequestContent,
  UnrevisitListResponseContent,
} from '#/models/api/revisit/revisit-content'
import { NoContent, question, save } from './client/endpoint'

const due = (path: string) =>
  question(path, UnrevisitListRequestContent, UnrevisitListResponseContent)

/** Asking aunties and customers how it goes, once a service has begun. */
export const revisitApi = {
  auntieUnrevisits: due('returnvisit/auntiewaitlist'),
  customerUnrevisits: due('returnvisit/customerwaitlist'),
  revisits: question(
    'returnvisit/returnlist',
    RevisitListRequestContent,
    RevisitListResponseContent,
  ),
  newRevisit: save('returnvisit/saveinfo', NewRevisitRequestContent, NoContent, ['revisits']),
}
