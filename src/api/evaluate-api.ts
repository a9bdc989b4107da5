import {
  CommentAuntieRequestContent,
  CommentAuntieResponseContent,
} from '#/models/api/evaluate/comment-auntie-content'
import { endpoint } from './endpoint'

/** What customers say of aunties. */
export const evaluateApi = {
  getCommentAuntie: endpoint(
    'auntiecomment/getCommentAuntie',
    CommentAuntieRequestContent,
    CommentAuntieResponseContent,
  ),
}
