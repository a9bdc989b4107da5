import {
  CommentAuntieRequestContent,
  CommentAuntieResponseContent,
} from '#/models/api/evaluate/comment-auntie-content'
import {
  CreateEvaluateUrlRequestContent,
  CreateEvaluateUrlResponseContent,
  DeleteEvaluationRequestContent,
  EvaluateRequestContent,
  EvaluationListRequestContent,
  EvaluationListResponseContent,
  SetEvaluationShownRequestContent,
} from '#/models/api/evaluate/evaluation-content'
import type { Topic } from './client/changes'
import { endpoint, NoContent } from './client/endpoint'

const writing = (...changes: Topic[]) =>
  endpoint('auntiecomment/auntiecomment', EvaluateRequestContent, NoContent, { changes })

const writeRemark = writing('comments')
const writeBanNote = writing('comments', 'aunties')

/** What customers and staff say of aunties. */
export const evaluateApi = {
  evaluations: endpoint(
    'auntiecomment/commentlist',
    EvaluationListRequestContent,
    EvaluationListResponseContent,
  ),
  evaluate: (remark: Omit<EvaluateRequestContent, 'banned'>) =>
    writeRemark({ ...remark, banned: false }),
  /** The service also sets her status. */
  ban: (note: Pick<EvaluateRequestContent, 'unicode' | 'comment' | 'images'>) =>
    writeBanNote({ ...note, banned: true, shown: false }),
  setShown: endpoint('auntiecomment/setshowstatus', SetEvaluationShownRequestContent, NoContent),
  delete: endpoint('auntiecomment/delinfo', DeleteEvaluationRequestContent, NoContent),
  /** Of the page on which a customer writes his comment. */
  createEvaluationUrl: endpoint(
    'auntiecomment/createcustomercomment',
    CreateEvaluateUrlRequestContent,
    CreateEvaluateUrlResponseContent,
  ),
  getCommentAuntie: endpoint(
    'auntiecomment/getCommentAuntie',
    CommentAuntieRequestContent,
    CommentAuntieResponseContent,
  ),
}
