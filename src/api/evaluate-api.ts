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
import { NoContent, question, save, setting, slowQuestion } from './client/endpoint'

const writing = (...changes: Topic[]) =>
  save('auntiecomment/auntiecomment', EvaluateRequestContent, NoContent, changes)

const writeRemark = writing('comments')
const writeBanNote = writing('comments', 'aunties')

/** What customers and staff say of aunties. */
export const evaluateApi = {
  evaluations: question(
    'auntiecomment/commentlist',
    EvaluationListRequestContent,
    EvaluationListResponseContent,
  ),
  evaluate: (remark: Omit<EvaluateRequestContent, 'banned'>) =>
    writeRemark({ ...remark, banned: false }),
  /** The service also sets her status. */
  ban: (note: Pick<EvaluateRequestContent, 'unicode' | 'comment' | 'images'>) =>
    writeBanNote({ ...note, banned: true, shown: false }),
  setShown: setting('auntiecomment/setshowstatus', SetEvaluationShownRequestContent, ['comments']),
  delete: save('auntiecomment/delinfo', DeleteEvaluationRequestContent, NoContent, ['comments']),
  /** Of the page on which a customer writes his comment. */
  createEvaluationUrl: slowQuestion(
    'auntiecomment/createcustomercomment',
    CreateEvaluateUrlRequestContent,
    CreateEvaluateUrlResponseContent,
  ),
  getCommentAuntie: question(
    'auntiecomment/getCommentAuntie',
    CommentAuntieRequestContent,
    CommentAuntieResponseContent,
  ),
}
